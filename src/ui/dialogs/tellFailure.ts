import { isForNobodyHere } from '@/core/session/sessionEnd';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';

import { showAlertDialog } from './alertDialogs';

/** Says what could not be done; the error itself is for us. */
export function tellFailure(error: unknown, message: string): void {
  reportError(error);
  if (!isForNobodyHere(error)) void showAlertDialog({ title: t('somethingWentWrong'), message });
}
