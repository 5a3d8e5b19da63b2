import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { getCreditForProfile } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { updatePortfolioStoreState } from '@/domain/works/creditStore';
import type { Work } from '@/domain/works/work';
import { unRemoveFromPortfolio } from '@/domain/works/workApi';
import { useRouter } from '@/navigation/router';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';
import { useTheme } from '@/ui/theme/themes';

/** Gives the action that asks, and then shows a hidden work in the profile's portfolio again. It tells whether it did. */
export function useAddBackToPortfolio({ id, slug, fullName, profileType }: Profile) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const { theme } = useTheme();

  const addBack = async ({ slug: workSlug, credits }: Work) => {
    const credit = getCreditForProfile(credits, id);
    if (!credit) throw new Error('You are not credited on this work');
    await unRemoveFromPortfolio(apiClient, { workSlug, profileSlug: slug });
    store.setState((state) => updatePortfolioStoreState(state, workSlug, credit, true));
  };

  return async (work: Work): Promise<boolean> => {
    const isSure = await showConfirmDialog({
      title: t('unRemoveFromPortfolio'),
      message:
        profileType === 'organization'
          ? t('unRemoveFromOrgPortfolioConfirm', { orgName: fullName })
          : t('unRemoveFromPortfolioConfirm', { portfolioOwner: 'your' }),
      confirmLabel: t('reAdd'),
      theme,
    });
    if (!isSure) return false;

    try {
      await addBack(work);
      showActionFeedback({ type: 'info', message: t('unRemovedFromPortfolio') });
      return true;
    } catch (error) {
      reportError(error);
      void showSupportAlert({
        router,
        message: t('errorUnRemovingFromPortfolio'),
        subject: `Problem adding work ${work.slug} back to portfolio`,
        path: `/works/${work.slug}`,
        theme,
      });
      return false;
    }
  };
}
