import { useRef } from 'react';

import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { sendOrRefresh } from '@/core/requests/refusals';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { getContractNoun } from '@/domain/jobs/contractNoun';
import type { JobContract } from '@/domain/jobs/jobContract';
import { fetchJobContract } from '@/domain/jobs/jobContractApi';
import {
  acceptJobContractAsApplicant,
  offerJobContractAsClient,
  updateJobContractAsApplicant,
  updateJobContractAsClient,
  withdrawJobContractAsApplicant,
  withdrawJobContractAsClient,
} from '@/domain/jobs/jobContractChangesApi';
import { getJobPaymentInfo } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import type { JobContractBidOption } from '../bid/getJobContractBidOptions';
import { dropStepNotes } from '../sheets/stepNotes';

interface ContractStepsParams {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly isClient: boolean;
  readonly onRefresh: () => unknown;
}

/** The steps of the viewer's side. Each says whether it was taken, once the contract has been read again. */
export function useContractSteps({ jobPost, contract, isClient, onRefresh }: ContractStepsParams) {
  const apiClient = useApiClient();
  const { id: contractId, version: expectedVersion, initialMessage } = contract;
  const noun = getContractNoun({ isScouting: isScoutingJobType(jobPost.jobType) });
  /** The step whose answer never came: it may have been taken all the same. */
  const lostStepRef = useRef<string | null>(null);

  const countOwnChanges = ({ changeLogs }: JobContract) =>
    changeLogs.filter(({ isApplicant }) => isApplicant !== isClient).length;
  const hasArrived = async () => {
    const latest = await fetchJobContract(apiClient, { contractId });
    return countOwnChanges(latest) > countOwnChanges(contract);
  };

  const take = async (
    send: () => Promise<void>,
    failure: string,
    payment: JobPaymentInfo | null = null,
  ): Promise<boolean> => {
    const step = JSON.stringify([expectedVersion, failure, payment]);
    const sendOnce = async () => {
      const wasTaken = lostStepRef.current === step && (await hasArrived());
      if (!wasTaken) await send();
    };
    try {
      await sendOrRefresh(sendOnce, onRefresh); // the other side may have acted meanwhile
    } catch (error) {
      if (isUnanswered(error)) lostStepRef.current = step;
      tellFailure(error, failure);
      return false;
    }
    await Promise.resolve(onRefresh()).catch(reportError);
    dropStepNotes(contractId);
    return true;
  };

  /** The client offers the latest bid, the applicant accepts it. */
  const agree = (changeLogNote: string | null) => {
    const step = { contractId, expectedVersion, changeLogNote };
    return isClient
      ? take(() => offerJobContractAsClient(apiClient, step), t('unableToSendOffer'))
      : take(() => acceptJobContractAsApplicant(apiClient, step), t('unableToAcceptOffer'));
  };

  const withdraw = (changeLogNote: string | null) => {
    const send = isClient ? withdrawJobContractAsClient : withdrawJobContractAsApplicant;
    return take(
      () => send(apiClient, { contractId, expectedVersion, changeLogNote }),
      t('unableToWithdraw', { noun: isClient ? 'offer' : noun }),
    );
  };

  const bid = async ({ paymentInfo }: JobContractBidOption, changeLogNote: string | null) => {
    if (!paymentInfo.isPaid && jobPost.isPaid && !(await confirmUnpaid(isClient, noun))) return false;
    const payment = getJobPaymentInfo(paymentInfo);
    const updates = { ...payment, expectedVersion, changeLogNote };
    return isClient
      ? take(
          () => updateJobContractAsClient(apiClient, { contractId, updates }),
          t('unableToSendCounterOffer'),
          payment,
        )
      : take(
          () =>
            updateJobContractAsApplicant(apiClient, { contractId, updates: { ...updates, initialMessage } }),
          t('unableToSendUpdated', { noun }),
          payment,
        );
  };

  return { agree, withdraw, bid };
}

function confirmUnpaid(isClient: boolean, noun: 'application' | 'proposal') {
  const ownLabel = noun === 'application' ? 'sendUnpaidApplication' : 'sendUnpaidProposal';
  return showConfirmDialog({
    title: t('unpaidWorkQuestion', { noun: isClient ? 'offer' : noun }),
    message: t('unpaidOnPaidPost'),
    confirmLabel: t(isClient ? 'sendUnpaidOffer' : ownLabel),
  });
}
