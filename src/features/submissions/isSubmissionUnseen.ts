import type { Submission } from '@/domain/submissions/submission';

/** Whether something happened to a submission since its submitter last looked. */
export function isSubmissionUnseen({
  status,
  lastSeen,
  dateLastActivity,
}: Pick<Submission, 'status' | 'lastSeen' | 'dateLastActivity'>): boolean {
  return status !== 'unfinished' && (!lastSeen || lastSeen < dateLastActivity);
}
