import type { Session } from '@/core/session/session';
import {
  type JobContractClientStatus,
  jobContractClientStatuses,
  type JobContractModerationStatus,
  jobContractModerationStatuses,
} from '@/core/vocabulary/enums';
import { isProfileOwner } from '@/domain/profile/profileRules';

import type { JobContract, JobContractChangeLog } from './jobContract';
import type { JobBidHistoryEntry } from './jobPaymentHistory';
import { getBidPaymentInfo, jobPaymentInfoEquals } from './jobPaymentInfo';
import type { JobPaymentInfo } from './jobPost';

export function isJobApplicant(
  { applicantProfile }: Pick<JobContract, 'applicantProfile'>,
  session: Session,
): boolean {
  return isProfileOwner(applicantProfile, session);
}

/** What a member goes on with among their applications for a job: an open one, or the one that they were hired with. */
export function findStandingContract(contracts: readonly JobContract[]): JobContract | null {
  return (
    contracts.find(({ dateFinalized }) => !dateFinalized) ??
    contracts.find(({ status }) => status === 'accepted_by_both') ??
    null
  );
}

/** The client offers exactly what the applicant last asked for. */
export function isJobContractOfferHot(
  contract: Pick<JobContract, 'status'> & JobPaymentInfo,
  bidHistory: readonly JobBidHistoryEntry[],
): boolean {
  if (contract.status !== 'offered_by_client') return false;
  const latestBid = bidHistory.find(({ isApplicant }) => isApplicant);
  return !!latestBid && jobPaymentInfoEquals(latestBid.paymentInfo, getBidPaymentInfo(contract));
}

/** The last step that members should see. Of what our team decided, only a refusal that still holds is one. */
export function getLatestValidChangeLogItem({
  changeLogs,
  moderationStatus,
}: Pick<JobContract, 'changeLogs' | 'moderationStatus'>): JobContractChangeLog | null {
  const isValid = ({ updatedValues }: JobContractChangeLog) => {
    const decision = updatedValues.moderationStatus?.newValue;
    return !decision || (decision === 'rejected' && decision === moderationStatus);
  };
  return [...changeLogs].reverse().find(isValid) ?? null;
}

export function parseJobContractClientStatus(value: unknown): JobContractClientStatus | null {
  return jobContractClientStatuses.find((status) => status === value) ?? null;
}

export function parseJobContractModerationStatus(value: unknown): JobContractModerationStatus {
  return jobContractModerationStatuses.find((status) => status === value) ?? 'approved';
}
