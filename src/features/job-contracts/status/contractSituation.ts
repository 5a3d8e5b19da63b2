import type { JobContract, JobContractChangeLog } from '@/domain/jobs/jobContract';
import { isJobContractOfferHot } from '@/domain/jobs/jobContractRules';
import type { JobBidHistoryEntry } from '@/domain/jobs/jobPaymentHistory';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobPostEnded, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';

/** Where a contract stands, for one of its sides. */
export interface ContractSituation {
  readonly isClient: boolean;
  readonly status: JobContract['status'];
  readonly isRejected: boolean;
  readonly isWithdrawn: boolean;
  readonly isPostClosed: boolean;
  /** Who is on the other side can't be reached any more. */
  readonly hasOtherLeft: boolean;
  /** How many people the post seeks is settled. */
  readonly hasFixedPlaces: boolean;
  readonly isScouting: boolean;
  /** The client had offered something, and the applicant asks for something else. */
  readonly isUpdated: boolean;
  /** The client offers what the applicant asked for. */
  readonly isHot: boolean;
  /** The step that led here. */
  readonly lastStep: JobContractChangeLog | null;
}

export function getContractSituation(
  jobPost: JobPost,
  contract: JobContract,
  bidHistory: readonly JobBidHistoryEntry[],
  isClient: boolean,
): ContractSituation {
  const { status, changeLogs, moderationStatus } = contract;
  const isRejected = moderationStatus === 'rejected';
  const findStep = (wanted: string, field: 'status' | 'moderationStatus' = 'status') =>
    changeLogs.findLast(({ updatedValues }) => updatedValues[field]?.newValue === wanted) ?? null;
  return {
    isClient,
    status,
    isRejected,
    isWithdrawn: status === 'withdrawn_by_applicant' || status === 'withdrawn_by_client',
    isPostClosed: isJobPostEnded(jobPost),
    hasOtherLeft: hasLeftPelgra(isClient ? contract.applicantProfile : jobPost.posterProfile),
    hasFixedPlaces: Boolean(jobPost.maxAcceptedContracts),
    isScouting: isScoutingJobType(jobPost.jobType),
    isUpdated: status === 'proposed_by_applicant' && findStep('offered_by_client') !== null,
    isHot: isJobContractOfferHot(contract, bidHistory),
    lastStep: isRejected ? findStep('rejected', 'moderationStatus') : findStep(status),
  };
}

/** What the other side, or our team in its place, said to the last step, while that matters. */
export function getNoteOfOtherSide({ isPostClosed, isClient, lastStep }: ContractSituation): string | null {
  return (!isPostClosed && lastStep?.isApplicant === isClient && lastStep.note) || null;
}

/** How much the other side changed besides the step that the headline tells. */
export function countOtherNews(
  { lastStep }: ContractSituation,
  entries: readonly ChangeLogEntryProps[] | null,
): number {
  return (entries ?? []).filter(
    ({ isNew, isViewerOwner, date }) => isNew && !isViewerOwner && date !== lastStep?.dateCreated,
  ).length;
}
