import { sendOrRefresh } from '@/core/requests/refusals';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

/** Changes something of a publication, and reads it again. A failure is told. */
export async function sendAndRefresh(send: () => Promise<unknown>, refresh: () => unknown): Promise<void> {
  try {
    await sendOrRefresh(send, refresh);
    await refresh();
  } catch (error) {
    reportError(error);
    showActionFeedback({ type: 'error', message: t('somethingWentWrong') });
  }
}
