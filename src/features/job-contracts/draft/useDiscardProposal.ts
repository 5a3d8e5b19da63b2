import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/features/jobs/jobPost';
import { isScoutingJobType } from '@/features/jobs/jobPostRules';
import { showJobFailure } from '@/features/jobs/showJobFailure';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useTheme } from '@/ui/theme/themes';

import { getContractNoun } from '../contractNoun';
import type { JobContract } from '../jobContract';
import { deleteJobContract } from '../jobContractChangesApi';
import { clearJobContractCollectionsFromStoreState } from '../jobContractStore';
import { endDraft } from './useProposalDraft';

/** Gives what throws a draft away and leads back to the member's other applications. */
export function useDiscardProposal(jobPost: JobPost, contract: JobContract) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { colors } = useTheme();
  const isScouting = isScoutingJobType(jobPost.jobType);

  return async () => {
    const isSure = await showConfirmDialog({
      title: t('discardQuestion', { noun: getContractNoun({ isScouting }) }),
      message: t('thisCannotBeUndone'),
      confirmLabel: t('discardNow'),
      confirmColor: colors.destructiveFg,
    });
    if (!isSure) return;
    const goOnWriting = endDraft(contract.id);
    try {
      await deleteJobContract(apiClient, { contractId: contract.id });
    } catch (error) {
      goOnWriting?.();
      showJobFailure(error, t('unableToDeleteDraft'));
      return;
    }
    store.setState((state) =>
      clearJobContractCollectionsFromStoreState(state, { isClient: false, jobPostSlug: jobPost.slug }),
    );
    showActionFeedback({
      type: 'info',
      message: t(isScouting ? 'applicationDiscarded' : 'proposalDiscarded'),
    });
    router.navigate(getJobBoardRoute({ refreshKey: null, tab: 'applied' }));
  };
}
