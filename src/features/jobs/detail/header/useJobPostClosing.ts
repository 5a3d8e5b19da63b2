import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { closeJobPost, closeJobPostApplications } from '@/domain/jobs/jobPostApi';
import { clearJobPostCollectionsFromStoreState } from '@/domain/jobs/jobPostStore';
import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { type ConfirmOptions, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { useTheme } from '@/ui/theme/themes';

import { deleteJobDraft } from '../../deleteJobDraft';

interface Closing {
  readonly question: ConfirmOptions;
  readonly act: () => Promise<void>;
  readonly success: string;
  readonly failure: string;
}

/** The ways in which a client ends a post. Each asks first. */
export function useJobPostClosing({ slug }: Pick<JobPost, 'slug'>, onRefresh: () => void) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { destructiveFg } = useTheme().colors;
  const note = { jobPostSlug: slug, changeLogNote: null };

  const close = async ({ question, act, success, failure }: Closing) => {
    if (!(await showConfirmDialog(question))) return;
    try {
      await act();
      showActionFeedback({ type: 'info', message: success });
    } catch (error) {
      tellFailure(error, failure);
      onRefresh(); // only the answer may be lost, or a colleague was faster
    }
  };

  const closeApplications = () =>
    close({
      question: {
        title: t('closeApplicationsTitle'),
        message: t('closeApplicationsText'),
        confirmLabel: t('closeApplications'),
      },
      async act() {
        await closeJobPostApplications(apiClient, note);
        onRefresh();
      },
      success: t('applicationsWereClosed'),
      failure: t('unableToCloseApplications'),
    });

  const closePost = () =>
    close({
      question: {
        title: t('closePostTitle'),
        message: t('closePostText'),
        confirmLabel: t('closePost'),
        confirmColor: destructiveFg,
      },
      async act() {
        await closeJobPost(apiClient, note);
        onRefresh();
      },
      success: t('postWasClosed'),
      failure: t('unableToClosePost'),
    });

  const deleteDraft = () =>
    close({
      question: {
        title: t('deleteJobDraftTitle'),
        message: t('deleteJobDraftText'),
        confirmLabel: t('deleteDraft'),
        confirmColor: destructiveFg,
      },
      async act() {
        await deleteJobDraft(apiClient, slug);
        store.setState((state) => clearJobPostCollectionsFromStoreState(state, { type: 'posted' }));
        if (router.isFocused()) router.navigate(getJobBoardRoute({ refreshKey: null, tab: 'posted' }));
      },
      success: t('jobPostWasDeleted'),
      failure: t('unableToDeleteJob'),
    });

  return { closeApplications, closePost, deleteDraft };
}
