import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';

/** Says what could not be done; the error itself is for us. */
export function showJobFailure(error: unknown, message: string) {
  reportError(error);
  void showAlertDialog({ title: t('somethingWentWrong'), message });
}
