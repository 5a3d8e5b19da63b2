import { getApiUserErrorCode } from '@/core/api/ApiError';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { type ContactParams, getContactRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { useTheme } from '@/ui/theme/themes';

/** Gives what tells the member why a mark for sensitive content stays as it is; support takes it from there. */
export function useSensitiveContentFailureAlert() {
  const router = useRouter();
  const { theme } = useTheme();

  return async (error: unknown, supportRequest: ContactParams) => {
    if (getApiUserErrorCode(error) === 'workSensitiveContentLockedBySupport') {
      await showAlertDialog({
        theme,
        title: t('notAllowed'),
        message: t('sensitiveContentLockedMessage'),
        buttonLabel: t('ok'),
      });
      return;
    }
    reportError(error);
    const pressed = await showAlertDialog({
      theme,
      title: t('somethingWentWrong'),
      message: t('unableToUpdateSensitiveContent'),
      buttonLabel: t('contactSupport'),
      secondaryButtonLabel: t('dismiss'),
    });
    if (pressed === 'primary') router.navigate(getContactRoute(supportRequest));
  };
}

/** What support reads about a work whose mark could not be changed. */
export const getWorkSupportRequest = (workSlug: string): ContactParams => ({
  subject: `Problem marking work as not sensitive (work ${workSlug})`,
  path: `/works/${workSlug}`,
});
