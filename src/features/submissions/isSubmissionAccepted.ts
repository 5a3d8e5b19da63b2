import type { SubmissionStatus } from '@/features/submit/submission';

/** The publisher said yes, and may have printed the works since. */
export const isSubmissionAccepted = (status: SubmissionStatus): boolean =>
  status === 'accepted' || status === 'published' || status === 'completed';
