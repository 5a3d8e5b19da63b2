import { t } from '@/core/texts/translations';
import type { FollowedState } from '@/domain/profile/followedState';
import { showAlertDialog, showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import type { ThemeColors } from '@/ui/theme/palette';

interface DisconnectParams extends Omit<FollowedState, 'followed'> {
  readonly colors: Pick<ThemeColors, 'destructiveFg'>;
}

/** Asks before an unfollow; true when it may go ahead. */
export async function showDisconnectConfirmDialog(params: DisconnectParams): Promise<boolean> {
  const { canFollowBack, followedBack, collabed, colors } = params;
  if (collabed && canFollowBack) {
    void showAlertDialog({
      title: t('youCollaboratedWithThem'),
      message: t('toRemoveThemAsAConnection'),
    });
    return false;
  }
  return showConfirmDialog({
    ...getQuestion(canFollowBack, followedBack),
    confirmColor: colors.destructiveFg,
    cancelLabel: 'Cancel',
  });
}

function getQuestion(canFollowBack: boolean, followedBack: boolean) {
  if (!canFollowBack) {
    return {
      title: t('unfollow'),
      message: t('youCanFollowThemAgainLater'),
      confirmLabel: t('unfollowLabel'),
    };
  }
  return followedBack
    ? { title: t('removeConnection'), message: t('theyWillNotBeNotified'), confirmLabel: t('remove') }
    : {
        title: t('withdrawYourInviteToConnect'),
        message: t('youCanInviteThemAgainLater'),
        confirmLabel: t('withdraw'),
      };
}
