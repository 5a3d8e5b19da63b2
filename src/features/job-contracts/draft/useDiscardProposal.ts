import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { removeOnce } from '@/core/requests/refusals';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { getContractNoun } from '@/domain/jobs/contractNoun';
import type { JobContract } from '@/domain/jobs/jobContract';
import { fetchJobContract, getJobContractThing, getUnsentContractFiles } from '@/domain/jobs/jobContractApi';
import { deleteJobContract } from '@/domain/jobs/jobContractChangesApi';
import { clearJobContractCollectionsFromStoreState } from '@/domain/jobs/jobContractStore';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { changeViewerContracts } from '@/features/jobs/viewerContracts';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useAction } from '@/ui/dialogs/useAction';
import { forgetAttachments } from '@/ui/media/useAttachmentUploader';
import { useTheme } from '@/ui/theme/themes';

/** Whether a draft is being thrown away, and what does that and leads back to the member's other applications. */
export function useDiscardProposal(jobPost: JobPost, contract: JobContract, onRefresh: () => unknown) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { colors } = useTheme();
  const [isDiscarding, run] = useAction(t('unableToDeleteDraft'), onRefresh);
  const isScouting = isScoutingJobType(jobPost.jobType);

  const discard = async () => {
    const isSure = await showConfirmDialog({
      title: t('discardQuestion', { noun: getContractNoun({ isScouting }) }),
      message: t('thisCannotBeUndone'),
      confirmLabel: t('discardNow'),
      confirmColor: colors.destructiveFg,
    });
    if (!isSure) return;
    const contractId = contract.id;
    const isGone = await run(() =>
      change(getJobContractThing(contractId), () =>
        removeOnce(
          () => deleteJobContract(apiClient, { contractId }),
          () => fetchJobContract(apiClient, { contractId }),
        ),
      ),
    );
    if (!isGone) return;
    forgetAttachments(getUnsentContractFiles(contract.id));
    store.setState((state) =>
      changeViewerContracts(state, jobPost, (contracts) => contracts.filter(({ id }) => id !== contract.id)),
    );
    store.setState((state) =>
      clearJobContractCollectionsFromStoreState(state, { isClient: false, jobPostSlug: jobPost.slug }),
    );
    showActionFeedback({
      type: 'info',
      message: t(isScouting ? 'applicationDiscarded' : 'proposalDiscarded'),
    });
    if (router.isFocused()) router.navigate(getJobBoardRoute({ refreshKey: null, tab: 'applied' }));
  };
  return [isDiscarding, discard] as const;
}
