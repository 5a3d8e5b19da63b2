import { useEffect, useState } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useLatestRef } from '@/core/useLatestRef';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { useHandleNextOnboardingStep } from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { ConnectionFinderStep } from '@/features/network/contacts/ConnectionFinderStep';
import { canMemberPerformAction } from '@/member/limited/limitedMemberRules';
import { useMemberSession } from '@/member/login/useMemberSession';
import { useRefocused } from '@/navigation/focus';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { BuildNetworkStep } from './BuildNetworkStep';
import { FollowGenresStep } from './FollowGenresStep';
import { getNextFollowLoveStep, parseFollowLoveStep } from './followLoveSteps';
import { FollowPeopleStep } from './FollowPeopleStep';
import { LoveWorksStep } from './LoveWorksStep';

/** Lets a new member choose what their feed will be made of. Each step is a screen of its own. */
export function FollowLoveScreen() {
  const { source, target } = parseOnboardingParams(useRouteParams());
  useTrackPageView({
    title: t('chooseGenresToFollow'),
    contentGroup: 'account',
    eventType: 'viewedFollowLove',
  });
  const session = useMemberSession({ source, target });

  if (!session) return null;
  return (
    <ScreenTheme navType="onboarding" type="dark">
      <CurrentStep session={session} />
    </ScreenTheme>
  );
}

function CurrentStep({ session }: { readonly session: LoggedInSession }) {
  const params = useRouteParams();
  const { source, target, method, orgSlug } = parseOnboardingParams(params);
  const step = parseFollowLoveStep(params.step);
  const router = useRouter();
  const handleNextStep = useHandleNextOnboardingStep();
  const sessionRef = useLatestRef(session);
  const [refreshKey] = useState(() => Date.now());
  const [navigating, setNavigating] = useState(false);
  useRefocused(() => setNavigating(false));
  useEffect(() => {
    void trackEvent(sessionRef.current, { type: 'viewedFollowLoveStep', data: { step } });
  }, [sessionRef, step]);

  function goOn() {
    const canFollow = canMemberPerformAction(session, 'follow');
    const next = getNextFollowLoveStep(step, { canFollow });
    if (next) {
      router.navigate({ routeName: 'follow-love', params: { ...params, step: next } });
      return;
    }
    if (navigating) return;
    setNavigating(true);
    void trackEvent(session, { type: 'finishedFollowLove', data: { source } });
    const finished = { source, target, method, orgSlug, currentStep: 'followLove' } as const;
    void handleNextStep({ ...finished, updatedProfile: session.profile });
  }

  const stepProps = { viewerSession: session, onContinue: goOn };
  if (step === 'followGenres')
    return <FollowGenresStep {...stepProps} refreshKey={refreshKey} target={target} />;
  if (step === 'connectionFinder') return <ConnectionFinderStep {...stepProps} navigating={navigating} />;
  if (step === 'loveWorks') {
    return <LoveWorksStep {...stepProps} navigating={navigating} refreshKey={refreshKey} />;
  }
  if (step === 'followPeople') {
    return (
      <FollowPeopleStep {...stepProps} navigating={navigating} refreshKey={refreshKey} target={target} />
    );
  }
  return <BuildNetworkStep onContinue={goOn} viewerSlug={session.profile.slug} />;
}
