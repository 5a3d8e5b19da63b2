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
      title: 'You collaborated with them',
      message:
        'To remove them as a connection, credits must be removed from the photos you worked on together.',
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
    return { title: 'Unfollow?', message: 'You can follow them again later.', confirmLabel: 'Unfollow' };
  }
  return followedBack
    ? { title: 'Remove connection?', message: 'They will not be notified.', confirmLabel: 'Remove' }
    : {
        title: 'Withdraw your invite to connect?',
        message: 'You can invite them again later.',
        confirmLabel: 'Withdraw',
      };
}
