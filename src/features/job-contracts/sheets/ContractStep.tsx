import { createContext, type ReactNode, useState } from 'react';

import { t } from '@/core/texts/translations';
import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getJobContractBidHistory } from '@/domain/jobs/jobPaymentHistory';
import type { JobPost } from '@/domain/jobs/jobPost';
import { useChangeBelow } from '@/ui/dialogs/useChangeBelow';

import { type ContractSituation, getContractSituation } from '../status/contractSituation';
import { getContractNotice } from '../status/getContractHeadline';
import { type ContractStepType, getNotePlace } from './stepNotes';

interface ContractStepValue {
  /** What has changed since the sheet of the step opened. */
  readonly news: string | null;
  /** Nobody agrees to terms that they did not see, nor takes a step that is no longer theirs. */
  readonly isOff: boolean;
  /** Where what is typed is kept until the step is taken. */
  readonly contractId: number | null;
  readonly notePlace: string | null;
}

export const ContractStepContext = createContext<ContractStepValue>({
  news: null,
  isOff: false,
  contractId: null,
  notePlace: null,
});

interface ContractStepProps {
  readonly type: ContractStepType;
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly isClient: boolean;
  /** The sheet. */
  readonly children: ReactNode;
}

/** Stands around the sheet of a step: it stays, with its note, when the other side acts meanwhile, and says what is new. */
export function ContractStep({ type, jobPost, contract, isClient, children }: ContractStepProps) {
  const situation = getContractSituation(
    jobPost,
    contract,
    getJobContractBidHistory(contract, jobPost),
    isClient,
  );
  const payment = formatJobPaymentText(contract, { isPaidAmountRequired: true });
  const [firstPayment] = useState(payment);
  const { status, isPostClosed, hasOtherLeft, isRejected } = situation;
  const { blockStatus } = isClient ? contract.applicantProfile : jobPost.posterProfile;
  const isBlocked = Boolean(blockStatus) && type !== 'withdraw';
  const change = useChangeBelow(
    JSON.stringify([payment, status, isPostClosed, hasOtherLeft, isRejected, isBlocked]),
  );
  const isOver = change.hasChanged && (isBlocked || !canTakeStep(type, situation));

  const describeNews = () => {
    if (isBlocked) return t(blockStatus === 'blockedByViewer' ? 'youBlockedThem' : 'youAreBlocked');
    if (payment !== firstPayment && !isOver)
      return t(isClient ? 'bidHasChanged' : 'offerHasChanged', { payment });
    return getContractNotice(situation);
  };
  const value = {
    news: change.hasChanged ? describeNews() : null,
    isOff: change.isUnread || isOver,
    contractId: contract.id,
    notePlace: getNotePlace(contract.id, type),
  };
  return <ContractStepContext value={value}>{children}</ContractStepContext>;
}

function canTakeStep(type: ContractStepType, situation: ContractSituation): boolean {
  const { isClient, status, isRejected, isPostClosed, hasOtherLeft } = situation;
  const isOffered = status === 'offered_by_client';
  const isProposed = status === 'proposed_by_applicant';
  if (type === 'withdraw') return isOffered || status === 'accepted_by_both' || (isProposed && !isClient);
  if (isPostClosed || hasOtherLeft || isRejected) return false;
  return type === 'bid' ? isOffered || isProposed : isClient ? isProposed : isOffered;
}
