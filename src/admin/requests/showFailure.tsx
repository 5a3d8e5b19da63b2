import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { NiceError } from '@/ui/theme/NiceError';
import { lightColors } from '@/ui/theme/palette';

/** Staff read what went wrong as it is. */
export function showFailure(error: Error) {
  void showAlertDialog({
    title: null,
    message: <NiceError colors={lightColors} error={error} />,
    theme: 'light',
  });
}
