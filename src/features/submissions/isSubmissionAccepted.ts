import type { SubmissionStatus } from '@/domain/submissions/submission';

/** The publisher said yes, and may have printed the works since. */
export const isSubmissionAccepted = (status: SubmissionStatus): boolean =>
  status === 'accepted' || status === 'published' || status === 'completed';
