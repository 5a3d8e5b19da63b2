import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useLatestRef } from '@/core/useLatestRef';
import { useTempAddBusinessData } from '@/domain/profile/useTempAddBusinessData';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { fetchProfileDupeStats } from '@/features/auth/profileDupeStats';
import { HiringPreferencesWizard } from '@/features/onboarding/hiring/HiringPreferencesWizard';
import { parseHiringPreferencesWizardStep } from '@/features/onboarding/hiring/hiringSteps';
import { useMemberSession } from '@/member/login/useMemberSession';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { type FinishProfileStep, parseFinishProfileStep } from './finishProfileSteps';
import { stepViews } from './stepViews';
import { UpcomingPictures } from './UpcomingPictures';
import { findFirstStep, useNextStep } from './useNextStep';

/** Leads a new member from a bare account to a profile, one question a screen. */
export function FinishProfileScreen() {
  const params = useRouteParams();
  const router = useRouter();
  const step = parseFinishProfileStep(params.step);
  const { source, method, target } = parseOnboardingParams(params);
  const session = useMemberSession({ source, target });
  useTrackPageView({
    title: t('finishYourProfile'),
    contentGroup: 'account',
    eventType: 'viewedFinishProfilePage',
    data: { source, method },
  });

  const { data: business, isLoaded } = useTempAddBusinessData();
  const hasIncompleteBusiness = Boolean(business?.organizationAccountType);

  const hasBegunRef = useRef(false);
  useEffect(() => {
    if (hasBegunRef.current || !session || step || !isLoaded) return;
    hasBegunRef.current = true;
    router.replaceParams({ step: findFirstStep(session, params, hasIncompleteBusiness) });
  });

  return (
    <ScreenTheme navType="onboarding" type="dark">
      <View style={styles.screen}>
        {session && step ? (
          <CurrentStep
            hasIncompleteBusiness={hasIncompleteBusiness}
            key={step}
            session={session}
            step={step}
          />
        ) : null}
      </View>
    </ScreenTheme>
  );
}

interface CurrentStepProps {
  readonly session: LoggedInSession;
  readonly step: FinishProfileStep;
  readonly hasIncompleteBusiness: boolean;
}

function CurrentStep(props: CurrentStepProps) {
  const { session, step } = props;
  const params = useRouteParams();
  const router = useRouter();
  const sessionRef = useLatestRef(session);
  const isAfterEmail = useStepBefore() === 'email';
  const { isLeaving, goOn, submitLater, exploreCalls } = useNextStep(props);
  useDupeCounts(step === 'headshot' ? session.profile.slug : null);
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
  return (
    <>
      <StepView
        canGoBack={isAfterEmail}
        isLeaving={isLeaving}
        onContinue={goOn}
        onExploreCalls={exploreCalls}
        onSubmitLater={submitLater}
        session={session}
      />
      <UpcomingPictures specialtyName={session.profile.defaultSpecialtyName} step={step} />
    </>
  );
}

/** Counts second profiles while the member looks for a photo: the next screen asks for the counts. */
function useDupeCounts(slug: string | null) {
  const apiClient = useApiClient();
  const store = useStore();
  useEffect(() => {
    if (slug) void fetchProfileDupeStats(apiClient, store, { slug, allowCached: false });
  }, [apiClient, slug, store]);
}

/** The question from which the member came; each is a screen of its own. */
function useStepBefore(): unknown {
  const navigation = use(NavigationContext);
  const [step] = useState(() => {
    const state = navigation?.getState();
    const before = state?.routes[state.index - 1];
    return (before?.params as { step?: unknown } | undefined)?.step;
  });
  return step;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
