/*
 * Serves both halves of a password reset on one screen, and the token in the route's params
 * decides between them: with one, ChangePasswordForm takes the new password, without one,
 * ForgotPasswordForm asks for an address. Both get the origin from useStartParams, whose source
 * also goes into the page view and the route to fall back on.
 */
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { readText } from '@/navigation/readParams';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { ScreenTheme } from '@/ui/theme/themes';

import { getSessionInvite } from '../useSignupContext';
import { useStartParams } from '../useStartParams';
import { ChangePasswordForm } from './ChangePasswordForm';
import { ForgotPasswordForm } from './ForgotPasswordForm';

/** Sends a link for a new password; opened by that link, it lets the member choose one. */
export function ResetPasswordScreen() {
  const { email, origin } = useStartParams();
  const { source } = origin;
  // An empty token counts as none, since the choice below asks whether it is truthy.
  const token = readText(useRouteParams().token);
  const invite = getSessionInvite(useSession());
  // The route's name tells members from visitors, not the session: a member's password is saved
  // and the screen left, a visitor is logged in.
  const isMember = useRoute().name === 'reset-password-logged-in';
  useTrackPageView({
    title: t('resetPassword'),
    contentGroup: 'account',
    eventType: 'viewedResetPasswordPage',
    data: { source },
  });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <StartStepLayout backFallbackRoute={getStartRoute({ source })} maxWidth={360} slide={false}>
        {token ? (
          <ChangePasswordForm {...origin} isMember={isMember} token={token} />
        ) : (
          <ForgotPasswordForm {...origin} initialEmail={email} invite={invite} />
        )}
      </StartStepLayout>
    </ScreenTheme>
  );
}
