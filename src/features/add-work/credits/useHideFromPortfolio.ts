import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import type { Credit } from '@/domain/works/work';
import { removeFromPortfolioByCredit } from '@/domain/works/workCreditApi';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { useTheme } from '@/ui/theme/themes';

/** For a credit that has to stay: offers to hide the work from the person's portfolio instead. */
export function useHideFromPortfolio(editorSession: LoggedInSession) {
  const apiClient = useApiClient();
  const { colors, theme } = useTheme();

  const hide = async (creditId: number) => {
    try {
      await removeFromPortfolioByCredit(apiClient, { creditId });
    } catch (error) {
      reportError(error);
      void showAlertDialog({ theme, title: t('notAllowed'), message: t('noPermissionToRemoveCredit') });
      return;
    }
    showActionFeedback({ type: 'info', message: t('removedFromPortfolio') });
  };

  return ({ id, creditedProfile }: Credit) => {
    const isSelf = creditedProfile.id === editorSession.profile.id;
    void showConfirmDialog({
      theme,
      title: t('selfCreditDeleteErrorTitle'),
      message: t('selfCreditDeleteErrorMessage', {
        portfolioOwner: isSelf ? 'your' : `${creditedProfile.fullName}'s`,
      }),
      confirmLabel: t('removeFromPortfolio'),
      confirmColor: colors.destructiveFg,
      onConfirm: () => hide(id),
    });
  };
}
