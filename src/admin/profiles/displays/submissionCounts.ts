import type { SubmissionStatusCounts } from '@/domain/submissions/submission';

/** How many a magazine took, how many it refused, and all others. */
export function getDecisionCounts(counts: SubmissionStatusCounts) {
  const is =
    (name: string) =>
    ({ status }: SubmissionStatusCounts[number]) =>
      status?.toLowerCase() === name;
  const isAccepted = is('accepted');
  const isRejected = is('rejected');
  return {
    accepted: counts.find(isAccepted)?.count ?? 0,
    rejected: counts.find(isRejected)?.count ?? 0,
    other: sumCounts(counts.filter((entry) => !isAccepted(entry) && !isRejected(entry))),
  };
}

export const sumCounts = (counts: SubmissionStatusCounts): number =>
  counts.reduce((sum, { count }) => sum + count, 0);
