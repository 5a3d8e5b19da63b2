/*
 * Puts the e-mail signup form on a screen of its own and connects it to navigation. The start
 * params fill in the address and the origin; a finished signup goes on to completeLogin with that
 * origin, and a visitor who has an account is moved to the login screen.
 */
import { t } from '@/core/texts/translations';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { ScreenTheme } from '@/ui/theme/themes';

import { useStartParams } from '../useStartParams';
import { EmailSignupForm } from './EmailSignupForm';

export function EmailSignupScreen() {
  const params = useRouteParams();
  const { email, origin } = useStartParams();
  const { source } = origin;
  const router = useRouter();
  // The form awaits the promise of this call, so it stays busy until the login is complete, and a
  // rejection comes back to it as an error.
  const completeLogin = useLoginComplete();
  useTrackPageView({
    title: t('createAccount'),
    contentGroup: 'account',
    eventType: 'viewedEmailSignupPage',
    data: { source },
  });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <StartStepLayout backFallbackRoute={getStartRoute({ source })} maxWidth={360}>
        <EmailSignupForm
          {...origin}
          initialEmail={email}
          onComplete={(inviteClaimed) =>
            completeLogin({ ...origin, type: 'signup', method: 'email', inviteClaimed })
          }
          onLogin={(typedEmail) =>
            router.replace({ routeName: 'email-login', params: { ...params, email: typedEmail } })
          }
        />
      </StartStepLayout>
    </ScreenTheme>
  );
}
