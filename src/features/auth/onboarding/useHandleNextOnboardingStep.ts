import { useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { InvariantError, normalizeError } from '@/core/errors';
import { getNotificationPermission, getNotificationToken } from '@/core/push/pushNotifications';
import { waitAtMost } from '@/core/requests/waitAtMost';
import { isProfileIncomplete } from '@/core/session/isProfileIncomplete';
import { isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { useSessionContext } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { useStore } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileDupeStats } from '@/features/auth/profileDupeStats';
import { DEFAULT_LOGGED_IN_PATH, normalizeLoginTargetPath } from '@/member/login/loginTarget';
import { useSilenceInAppNotifications } from '@/member/news/NotificationProvider';
import { navigateOnceThere } from '@/navigation/navigateOnceThere';
import { navigateToPath } from '@/navigation/paths/navigateToPath';
import type { RouteName, RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { followLink } from '@/navigation/waitingLinks';

import { getActingOrg, getNextOnboardingRoute } from './getNextOnboardingRoute';
import type { OnboardingParams, OnboardingStep } from './onboardingSteps';
import { registerDevice } from './registerDevice';
import { getSignupCompleteTargetPath } from './signupTarget';

const DEFAULT_TARGET = '/feed';
const MEMBER_SCREENS_DELAY_MS = 50;

export interface FinishedOnboardingStep
  extends
    Pick<OnboardingParams, 'source' | 'target' | 'method' | 'orgSlug'>,
    Partial<Pick<OnboardingParams, 'inviteClaimed' | 'signupTrack'>> {
  readonly currentStep: OnboardingStep;
  /** The member's own, as the step left it. */
  readonly updatedProfile: Profile;
  /** After a login: what the service said of the new member. */
  readonly session?: LoggedInSession;
}

/**
 * Gives the action that leads a new member on: each screen on the way into the app calls it when it is done. It goes by
 * the session that there was at that moment.
 */
export function useHandleNextOnboardingStep(): (finished: FinishedOnboardingStep) => Promise<void> {
  const { sessionRequest, refreshSession, onboardingStatus, setOnboardingStatus } = useSessionContext();
  const session = sessionRequest.data;
  const apiClient = useApiClient();
  const store = useStore();
  const router = useRouter();
  const [failure, setFailure] = useState<Error | null>(null);
  useSilenceInAppNotifications();
  if (failure) throw failure;

  const open = (routeName: RouteName, params: RouteParams) => router.navigate({ routeName, params });

  /** There, a login ends at the invite that brought the member, or at the page that they wanted. */
  function enterApp(finished: FinishedOnboardingStep) {
    const { inviteClaimed, signupTrack } = finished;
    const wanted = getWantedPath(finished);
    setOnboardingStatus('complete');
    if (typeof inviteClaimed !== 'string') {
      if (wanted) followLink(wanted); // it waits for the member's screens
      return;
    }
    const params = { inviteClaimed, signupTrack };
    setTimeout(() => navigateOnceThere('accept-invite-logged-in', params), MEMBER_SCREENS_DELAY_MS);
  }

  async function startOnboarding(finished: FinishedOnboardingStep) {
    const { currentStep, updatedProfile, source, target, method, inviteClaimed, signupTrack } = finished;
    const isSignup = currentStep === 'signupComplete';
    // Who came in by a link would get a member's screens at once, and those know none of the steps.
    if (!isLoggedIn(session)) setOnboardingStatus('incomplete');
    await refreshSession({ assertLoggedIn: true, known: finished.session });

    const { status } = await getNotificationPermission();
    if (status !== 'granted' || (isSignup && config.stage !== 'production')) {
      open('notifications-prompt', { source, target, method, inviteClaimed, signupTrack });
      return;
    }
    await registerDevice(apiClient, getNotificationToken);
    if (isSignup || isProfileIncomplete(updatedProfile)) {
      open('finish-profile', { source, target, method, signupTrack });
      return;
    }
    enterApp(finished);
  }

  /** Says whether the new member may have had a profile before. A slow answer holds nobody up. */
  async function checkDupes({ updatedProfile, source, method }: FinishedOnboardingStep): Promise<boolean> {
    const { slug } = updatedProfile;
    const stats = await waitAtMost(fetchProfileDupeStats(apiClient, store, { slug, allowCached: true }));
    const refreshed = await waitAtMost(refreshSession({ assertLoggedIn: true }));
    if (refreshed && stats)
      void trackEvent(refreshed, { type: 'checkedProfileDupes', data: { ...stats, source, method } });
    return Boolean(stats?.mergeableDupeReportTotalCount);
  }

  /** Says whether there was a next step. */
  async function leadOn(finished: FinishedOnboardingStep): Promise<boolean> {
    const { currentStep, updatedProfile, source, target, method, orgSlug, inviteClaimed, signupTrack } =
      finished;
    if (currentStep === 'loginComplete' || currentStep === 'signupComplete') {
      await startOnboarding(finished);
      return true;
    }
    if (currentStep === 'notificationsPrompt') {
      // Others may have filled in the profile of a new member, who hasn't seen a question yet.
      if (isProfileIncomplete(updatedProfile) || signupTrack) {
        open('finish-profile', { source, target, method, signupTrack });
        return true;
      }
      if (typeof inviteClaimed === 'string') enterApp(finished);
      return typeof inviteClaimed === 'string';
    }
    if (currentStep === 'finishProfile' && !getActingOrg(session, orgSlug)) {
      const { targetIntentionLevel } = getSignupCompleteTargetPath(finished);
      if (source === 'startSubmission' && targetIntentionLevel === 'high') return false;
      if (await checkDupes(finished)) {
        open('profile-dupe-list-logged-out', { signup: true, target, source, orgSlug });
        return true;
      }
    }
    const route = getNextOnboardingRoute(finished, session);
    if (route) router.navigate(route);
    return route !== null;
  }

  async function complete(finished: FinishedOnboardingStep) {
    if (!session) throw new InvariantError('Missing session');
    const { updatedProfile, source, target, method } = finished;
    const finalTarget = getWantedPath(finished) ?? DEFAULT_TARGET;
    const specialtyName = updatedProfile.defaultSpecialtyName;
    const data = { source, method, specialtyName, target, finalTarget };
    void trackEvent(session, { type: 'finishedSignupOnboarding', data });
    const refreshed = await waitAtMost(refreshSession({ assertLoggedIn: true }));
    if (refreshed && !isLoggedIn(refreshed)) open('start', { source, target }); // the login ended elsewhere
    else if (onboardingStatus === 'complete') navigateToPath(finalTarget);
    else enterApp({ ...finished, inviteClaimed: false });
  }

  return async (finished) => {
    try {
      if (await leadOn(finished)) return;
    } catch (error) {
      console.log('Unexpected onboarding error', error);
      reportError(error);
    }
    try {
      await complete(finished);
    } catch (error) {
      console.log('Unexpected onboarding error', error);
      setFailure(normalizeError(error)); // the screen's own boundary shows it
    }
  };
}

/** The page that brought the member, or null when the first one will do. A login opens any, a signup what it was about. */
function getWantedPath({ currentStep, source, target }: FinishedOnboardingStep): string | null {
  const isLogin = currentStep === 'loginComplete' || currentStep === 'notificationsPrompt';
  const path = isLogin
    ? normalizeLoginTargetPath(target)
    : getSignupCompleteTargetPath({ target, source }).target;
  return path === DEFAULT_LOGGED_IN_PATH ? null : path;
}
