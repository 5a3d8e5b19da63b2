import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { parseEmailLookupResult } from '@/features/auth/authApi';
import { useLoginComplete } from '@/features/auth/onboarding/useLoginComplete';
import { readFlag } from '@/navigation/readParams';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { ScreenTheme } from '@/ui/theme/themes';

import { getSessionInvite } from '../useSignupContext';
import { useStartParams } from '../useStartParams';
import { EmailLoginContent } from './EmailLoginContent';

export function EmailLoginScreen() {
  const params = useRouteParams();
  const { email, origin } = useStartParams();
  const { source } = origin;
  const router = useRouter();
  const invite = getSessionInvite(useSession());
  const completeLogin = useLoginComplete();
  useTrackPageView({
    title: t('emailLogin'),
    contentGroup: 'account',
    eventType: 'viewedEmailLoginPage',
    data: { source },
  });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <StartStepLayout backFallbackRoute={getStartRoute({ source })} maxWidth={360}>
        <EmailLoginContent
          {...origin}
          initialEmail={email}
          initialLookupResult={parseEmailLookupResult(params)}
          onComplete={completeLogin}
          onSignup={(typedEmail) =>
            router.replace({ routeName: 'email-signup', params: { ...params, email: typedEmail } })
          }
          sessionInvite={invite}
          viaWelcomeBack={readFlag(params.viaWelcomeBack) ?? false}
        />
      </StartStepLayout>
    </ScreenTheme>
  );
}
