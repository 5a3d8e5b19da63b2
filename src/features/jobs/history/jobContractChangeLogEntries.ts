import type { JobContract, JobContractChangeLog } from '@/domain/jobs/jobContract';
import { getJobContractBidHistory } from '@/domain/jobs/jobPaymentHistory';
import { jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';

import type { ChangeLogEntryProps } from './changeLogEntry';
import { getActingClient } from './changeLogProfiles';
import { summarizeContractChange } from './summarizeContractChange';

export interface JobContractHistory {
  readonly contract: JobContract;
  readonly jobPost: JobPost;
  /** Whether the viewer is on the client's side. */
  readonly isClient: boolean;
  /** Our team also sees what it decided in between. */
  readonly isSupport: boolean;
}

const BIDDING_STATUSES: readonly unknown[] = [
  'proposed_by_applicant',
  'offered_by_client',
  'accepted_by_both',
];

/** The changes of a contract as members read them, the oldest first. */
export function getJobContractChangeLogEntryProps(history: JobContractHistory): ChangeLogEntryProps[] {
  const { contract, jobPost, isClient, isSupport } = history;
  const isScouting = isScoutingJobType(jobPost.jobType);
  const bids = getJobContractBidHistory(contract, jobPost);
  let currentBid = bids.at(-1)!.paymentInfo;

  return contract.changeLogs
    .filter((log, index) => index === 0 || isSupport || !isQuietDecision(log))
    .map((changeLog, index) => {
      const { dateCreated: date, isApplicant, editor, updatedValues } = changeLog;
      const bid = bids.find((candidate) => candidate.date === date)?.paymentInfo ?? currentBid;
      const hasNewBid = !jobPaymentInfoEquals(bid, currentBid);
      currentBid = bid;

      const tellsBid = hasNewBid || BIDDING_STATUSES.includes(updatedValues.status?.newValue);
      return {
        ...summarizeContractChange(changeLog, {
          isFirst: index === 0,
          isScouting,
          tellsBid,
          initialMessage: contract.initialMessage,
        }),
        date,
        paymentInfo: tellsBid && !isScouting ? bid : null,
        forProfile: isApplicant ? contract.applicantProfile : getActingClient(jobPost, editor),
        editor,
        isViewerOwner: isClient !== isApplicant,
        isPrivate: false,
        isNew: false,
      };
    });
}

function isQuietDecision({ updatedValues }: JobContractChangeLog): boolean {
  const decision = updatedValues.moderationStatus?.newValue;
  return decision === 'under_review' || decision === 'approved';
}
