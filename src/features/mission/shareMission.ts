import { isRecord } from '@/core/errors';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { supportsNativeShare } from '@/features/sharing/nativeShare';
import { copyText } from '@/platform/clipboard';
import { shareLink } from '@/platform/share';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

/** Offers the address of the service to the device's other apps. */
export async function shareMission(): Promise<void> {
  try {
    if (supportsNativeShare()) {
      await shareLink({ url: config.appUrl, title: 'Pelgra' });
      return;
    }
    await copyText(config.appUrl);
    showActionFeedback({ type: 'info', message: 'Link to Pelgra copied' });
  } catch (error) {
    if (isRecord(error) && error.name === 'AbortError') return;
    void showAlertDialog({ title: t('somethingWentWrong'), message: t('problemSharing') });
  }
}
