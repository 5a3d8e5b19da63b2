import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { updatePortfolioStoreState } from '@/domain/works/creditStore';
import type { Credit } from '@/domain/works/work';
import { removeFromPortfolio, unRemoveFromPortfolio } from '@/domain/works/workApi';
import { useRouter } from '@/navigation/router';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { showSupportAlert } from '@/ui/help/showSupportAlert';

/** Gives the action that hides a work from the credited profile's portfolio, or puts it back. */
export function usePortfolioVisibility(workSlug: string) {
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();

  /** Takes the credit as it is to become. */
  return async (credit: Credit) => {
    const { creditedProfile, showInPortfolio } = credit;
    const { send, feedback, error: message, subject } = getTexts(workSlug, showInPortfolio);
    try {
      await send(apiClient, { workSlug, profileSlug: creditedProfile.slug });
      store.setState((state) => updatePortfolioStoreState(state, workSlug, credit, showInPortfolio));
      showActionFeedback({ type: 'info', message: feedback });
    } catch (error) {
      reportError(error);
      void showSupportAlert({ router, message, subject, path: `/works/${workSlug}` });
    }
  };
}

function getTexts(workSlug: string, showInPortfolio: boolean) {
  return showInPortfolio
    ? {
        send: unRemoveFromPortfolio,
        feedback: t('unRemovedFromPortfolio'),
        error: t('errorUnRemovingFromPortfolio'),
        subject: `Problem adding work ${workSlug} back to portfolio`,
      }
    : {
        send: removeFromPortfolio,
        feedback: t('removedFromPortfolio'),
        error: t('errorRemovingFromPortfolio'),
        subject: `Problem removing work ${workSlug} from portfolio`,
      };
}
