import type { SubmissionCategory } from './submissionCategory';

/** Whether a call's deadline is over; many calls have none. */
export function isCategoryClosed({ closeDate }: Pick<SubmissionCategory, 'closeDate'>): boolean {
  return closeDate !== null && closeDate < Date.now();
}
