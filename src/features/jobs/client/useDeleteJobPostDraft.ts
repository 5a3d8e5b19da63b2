import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { clearJobPostCollectionsFromStoreState } from '@/domain/jobs/jobPostStore';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { useTheme } from '@/ui/theme/themes';

import { deleteJobDraft } from '../deleteJobDraft';

/** Gives what deletes a draft once the member confirms it, and then says why it is still there; null means it is gone. */
export function useDeleteJobPostDraft() {
  const apiClient = useApiClient();
  const store = useStore();
  const { colors } = useTheme();

  async function deleteDraft({ slug }: Pick<JobPost, 'slug'>): Promise<Error | null> {
    try {
      await deleteJobDraft(apiClient, slug);
    } catch (error) {
      tellFailure(error, t('draftNotDeleted'));
      return normalizeError(error);
    }
    store.setState((state) => clearJobPostCollectionsFromStoreState(state, { type: 'posted' }));
    showActionFeedback({ type: 'info', message: t('draftDeleted') });
    return null;
  }

  return async (post: Pick<JobPost, 'slug'>): Promise<Error | null> => {
    // The dialog may be pulled down while the request runs: that takes nothing back.
    let deletion: Promise<Error | null> | null = null;
    await showConfirmDialog({
      title: t('deleteDraftTitle'),
      message: t('deleteDraftText'),
      confirmLabel: t('confirmDeleteDraft'),
      confirmColor: colors.destructiveFg,
      onConfirm: () => (deletion = deleteDraft(post)),
    });
    return deletion ?? new Error('Canceled');
  };
}
