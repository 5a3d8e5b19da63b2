import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { SubmissionWorkEntry } from '@/domain/submissions/submission';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import { aggregateCredits, type AggregatedCredit } from '@/domain/works/workCredits';

interface SubmissionCredits {
  readonly aggCredits: readonly AggregatedCredit[];
  readonly totalCount: number;
  /** Credits of people who claimed their profiles. */
  readonly verifiedCount: number;
  /** Also where nobody is credited. */
  readonly allVerified: boolean;
}

export function getSubmisssionCredits(
  workEntries: readonly Pick<SubmissionWorkEntry, 'order' | 'work' | 'deletedDate'>[],
  statusDate: number,
): SubmissionCredits {
  const aggCredits = aggregateCredits(getSubmissionWorks(workEntries, statusDate));
  const { verifiedCredits, unverifiedCredits } = getVerifiedAndUnverifiedCredits(aggCredits);
  return {
    aggCredits,
    totalCount: aggCredits.length,
    verifiedCount: verifiedCredits.length,
    allVerified: unverifiedCredits.length === 0,
  };
}

export function getVerifiedAndUnverifiedCredits(aggCredits: readonly AggregatedCredit[]) {
  const isUnverified = ({ creditedProfile }: AggregatedCredit) =>
    creditedProfile.securityLevel === UnclaimedLevel;
  return {
    verifiedCredits: aggCredits.filter((credit) => !isUnverified(credit)),
    unverifiedCredits: aggCredits.filter(isUnverified),
  };
}
