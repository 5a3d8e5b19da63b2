import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getContractNoun } from '@/domain/jobs/contractNoun';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getJobContractBidHistory } from '@/domain/jobs/jobPaymentHistory';
import type { JobPost } from '@/domain/jobs/jobPost';
import { closeJobPost } from '@/domain/jobs/jobPostApi';
import { isJobClient, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { dismissKeyboard } from '@/platform/keyboard';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useAction } from '@/ui/dialogs/useAction';
import { useTheme } from '@/ui/theme/themes';

import type { JobContractDetailState } from './jobContractDetailState';
import { JobContractSheets, type OpenSheets } from './JobContractSheets';
import { useContractSorting } from './useContractSorting';
import { useJobContractModerationActions } from './useJobContractModerationActions';

interface ContractDetailParams {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  /** Opens the chat of both sides, where the caller has one. */
  readonly onChat?: (options: { readonly replaceHistory: boolean }) => void;
  /** Reads the contract and its post again. */
  readonly onRefresh: () => unknown;
}

const ALL_CLOSED: OpenSheets = { respond: null, bid: false, withdraw: false, edit: false };

/** What a member can do with a contract, on either side. The caller draws `modalContent`. */
export function useJobContractDetailState(params: ContractDetailParams): JobContractDetailState {
  const { jobPost, contract, onRefresh } = params;
  const apiClient = useApiClient();
  const { destructiveFg } = useTheme().colors;
  const isClient = isJobClient(jobPost, useSession());
  const [openSheets, setOpenSheets] = useState(ALL_CLOSED);
  const change = (sheets: Partial<OpenSheets>) => setOpenSheets((old) => ({ ...old, ...sheets }));

  const refresh = () => void onRefresh();
  const noun = getContractNoun({ isScouting: isScoutingJobType(jobPost.jobType) });
  const sorting = useContractSorting(contract, noun, refresh);
  const { approve, reject, markUnderReview } = useJobContractModerationActions();

  const [, runClosing] = useAction(t('unableToClosePost'));
  const closePost = async () => {
    const isSure = await showConfirmDialog({
      title: t('closeJobPostTitle'),
      message: t('closeJobPostText'),
      confirmLabel: t('closePost'),
      confirmColor: destructiveFg,
    });
    if (!isSure) return;
    await runClosing(async () => {
      await closeJobPost(apiClient, { jobPostSlug: jobPost.slug, changeLogNote: null });
      showActionFeedback({ type: 'info', message: t('postWasClosed') });
    });
    refresh(); // also after a failure: only the answer may be lost
  };

  return {
    ...sorting,
    bidHistory: getJobContractBidHistory(contract, jobPost),
    // Often a press handler, which gets an event.
    onRespond: (options) => change({ respond: { showChat: options?.showChat !== false } }),
    onNegotiate() {
      dismissKeyboard();
      change({ bid: true });
    },
    onStartWithdraw: () => change({ withdraw: true }),
    onEditDescription: () => change({ edit: true }),
    onClosePost: () => void closePost(),
    onApprove: () => void approve(contract).then(refresh),
    onReject: () => void reject(contract).then(refresh),
    onMarkUnderReview: () => void markUnderReview(contract).then(refresh),
    modalContent: (
      <JobContractSheets {...params} isClient={isClient} onChange={change} openSheets={openSheets} />
    ),
  };
}
