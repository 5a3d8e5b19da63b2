import { useState } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { reportError } from '@/core/tracking/reportError';
import { parseOnboardingParams } from '@/features/auth/onboarding/onboardingSteps';
import { useHandleNextOnboardingStep } from '@/features/auth/onboarding/useHandleNextOnboardingStep';
import { useRefocused } from '@/navigation/focus';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import type { RouteName, RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';

import { type AddBusinessStep, getNextAddBusinessStep } from './addBusinessSteps';
import type { NewBusiness } from './useNewBusiness';

/** Gives the ways on from a step: to the next one, or out of the wizard after the last. */
export function useAddBusinessWay(session: LoggedInSession, step: AddBusinessStep, business: NewBusiness) {
  const params = useRouteParams();
  const routeName = useRoute().name as RouteName; // there are two, one of them for who is still signing up
  const router = useRouter();
  const { onboardingStatus, refreshSession } = useSessionContext();
  const handleNextStep = useHandleNextOnboardingStep();
  const [isLeaving, setIsLeaving] = useState(false);
  useRefocused(() => setIsLeaving(false));

  function open(next: AddBusinessStep, changes: RouteParams = {}) {
    if (!router.isFocused()) return; // the member went back meanwhile
    const { slug } = business;
    router.navigate({ routeName, params: { ...params, slug, substep: null, ...changes, step: next } });
  }

  function leave() {
    setIsLeaving(true);
    const { slug: orgSlug, isSignup } = business;
    if (!isSignup && onboardingStatus !== 'incomplete') {
      const destPath = `/add-business-profile?step=review&slug=${orgSlug}`;
      router.navigate({ routeName: 'start-add-work-logged-in', params: { orgSlug, destPath } });
      return;
    }
    const { source, method, target, inviteClaimed } = parseOnboardingParams(params);
    void handleNextStep({
      currentStep: 'finishProfile',
      updatedProfile: session.profile,
      source,
      method,
      target,
      inviteClaimed,
      orgSlug,
    });
  }

  return {
    isLeaving,
    open,
    /** `accountType` is what the member has said just now. */
    goOn: (said: Partial<Pick<NewBusiness, 'accountType'>> = {}) => {
      const { accountType, isOwnerNew } = { ...business, ...said };
      const next = getNextAddBusinessStep(step, { isPublisher: accountType === 'publisher', isOwnerNew });
      if (next) open(next);
      else leave();
    },
    /** Ends with the organisation's page; the next visit starts another one. */
    finish: async () => {
      setIsLeaving(true);
      await business.draft.clearData(null).catch(reportError);
      void refreshSession();
      navigateToPath(`/my-org?slug=${business.slug}`);
    },
  };
}
