import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useLatestRef } from '@/core/useLatestRef';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { HiringPreferencesWizard } from '@/features/onboarding/hiring/HiringPreferencesWizard';
import { parseHiringPreferencesWizardStep } from '@/features/onboarding/hiring/hiringSteps';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { type FinishProfileStep, parseFinishProfileStep } from './finishProfileSteps';
import { stepViews } from './stepViews';
import { findFirstStep, useNextStep } from './useNextStep';
import { useStepBefore } from './useStepBefore';

/** Leads a new member from a bare account to a profile, one question a screen. */
export function FinishProfileScreen() {
  const params = useRouteParams();
  const session = useSession();
  const router = useRouter();
  const step = parseFinishProfileStep(params.step);
  const { source, method, target } = parseOnboardingParams(params);
  useTrackPageView({
    title: t('finishYourProfile'),
    contentGroup: 'account',
    eventType: 'viewedFinishProfilePage',
    data: { source, method },
  });

  const hasBegunRef = useRef(false);
  useEffect(() => {
    if (hasBegunRef.current || (isLoggedIn(session) && step)) return;
    hasBegunRef.current = true;
    if (isLoggedIn(session)) router.replaceParams({ step: findFirstStep(session, params) });
    else router.replace(getStartRoute({ source, target }));
  });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        {isLoggedIn(session) && step ? <CurrentStep key={step} session={session} step={step} /> : null}
      </View>
    </ScreenTheme>
  );
}

interface CurrentStepProps {
  readonly session: LoggedInSession;
  readonly step: FinishProfileStep;
}

function CurrentStep({ session, step }: CurrentStepProps) {
  const params = useRouteParams();
  const router = useRouter();
  const sessionRef = useLatestRef(session);
  const isAfterEmail = useStepBefore() === 'email';
  const { isLeaving, goOn } = useNextStep(session, step);
  useEffect(() => {
    void trackEvent(sessionRef.current, { type: 'viewedFinishProfileStep', data: { step } });
  }, [sessionRef, step]);

  if (step === 'hiringPreferences') {
    return (
      <HiringPreferencesWizard
        account={session}
        onChangeStep={(substep) =>
          router.navigate({ routeName: 'finish-profile', params: { ...params, substep } })
        }
        onComplete={goOn}
        step={parseHiringPreferencesWizardStep(params.substep)}
        version="short"
      />
    );
  }
  const StepView = stepViews[step];
  if (!StepView) throw new InvariantError(`Missing content for step: ${step}`);
  return <StepView canGoBack={isAfterEmail} isLeaving={isLeaving} onContinue={goOn} session={session} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
