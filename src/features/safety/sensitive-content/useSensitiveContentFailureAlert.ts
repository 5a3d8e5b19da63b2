import { getApiUserErrorCode } from '@/core/api/ApiError';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import type { ContactParams } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { showSupportAlert } from '@/ui/help/showSupportAlert';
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
    await showSupportAlert({
      router,
      theme,
      message: t('unableToUpdateSensitiveContent'),
      ...supportRequest,
    });
  };
}

/** What support reads about a work whose mark could not be changed. */
export const getWorkSupportRequest = (workSlug: string): ContactParams => ({
  subject: `Problem marking work as not sensitive (work ${workSlug})`,
  path: `/works/${workSlug}`,
});
