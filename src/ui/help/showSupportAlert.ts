import { t } from '@/core/texts/translations';
import { type ContactParams, getContactRoute } from '@/navigation/routeHelpers';
import type { Router } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import type { ThemeType } from '@/ui/theme/themes';

/** With what the member would write to support. */
interface SupportAlertOptions extends ContactParams {
  readonly router: Pick<Router, 'navigate'>;
  readonly message?: string;
  readonly theme?: ThemeType;
}

/** Says that something went wrong, and offers to write to support. */
export async function showSupportAlert(options: SupportAlertOptions): Promise<void> {
  const { router, message, theme, ...request } = options;
  const pressed = await showAlertDialog({
    theme,
    title: t('somethingWentWrong'),
    message,
    buttonLabel: t('contactSupport'),
    secondaryButtonLabel: t('dismiss'),
  });
  if (pressed === 'primary') router.navigate(getContactRoute(request));
}
