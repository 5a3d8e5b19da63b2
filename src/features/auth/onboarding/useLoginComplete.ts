import { useApiClient } from '@/core/AppContext';
import { type LoginMethod, saveLastLoginInfo } from '@/core/session/lastLogin';
import { fetchSession, isLoggedIn, type LoggedInSession } from '@/core/session/session';
import { isDesktopWeb, platformOS } from '@/core/settings/thisPlatform';
import { trackEvent } from '@/core/tracking/tracking';
import { getTrackingPageViewBeforeEvent, getTrackingSession } from '@/core/tracking/trackingSession';
import type { SignupOrigin } from '@/features/auth/login/useSignupContext';

import type { SignupTrack } from './onboardingSteps';
import { useHandleNextOnboardingStep } from './useHandleNextOnboardingStep';

/** A login or signup that the service has accepted. */
export interface LoginCompleteInfo extends SignupOrigin {
  readonly type: 'login' | 'signup';
  readonly method: 'email' | 'google' | 'facebook' | 'apple' | 'email-token' | 'password-reset';
  /** The invite's token, or just that there was one. */
  readonly inviteClaimed: string | boolean;
  readonly viaWelcomeBack?: boolean;
}

/**
 * Gives the action that follows every accepted login and signup. It fails when the new session can't be had; whoever
 * called it lets the visitor try again.
 */
export function useLoginComplete(): (info: LoginCompleteInfo) => Promise<void> {
  const apiClient = useApiClient();
  const handleNextStep = useHandleNextOnboardingStep();

  return async (info) => {
    const session = await fetchSession(apiClient, { inviteToken: null });
    if (!isLoggedIn(session)) throw new Error('Missing session after login');

    const { type, method, target, inviteClaimed } = info;
    const source = info.source || (inviteClaimed ? 'invite' : 'unknown');
    const signupTrack = type === 'login' ? null : getSignupTrack(session, { ...info, source });
    const platform = { platformOs: platformOS, isDesktop: isDesktopWeb() };
    const data = {
      source,
      method,
      inviteClaimed: Boolean(inviteClaimed),
      target,
      viaWelcomeBack: info.viaWelcomeBack ?? false,
      ...(await readConversion(info.conversionBeforeEventType)),
      signupTrack,
      isBusiness: Boolean(session.detail.managedReps?.length),
      specialtyName: session.profile.defaultSpecialtyName,
      browserType: null, // the app runs in none
      ...platform,
    };
    void trackEvent(session, { type: type === 'login' ? 'finishedLogin' : 'finishedSignup', data }, platform);
    void rememberLogin(session, method);
    void handleNextStep({
      currentStep: type === 'login' ? 'loginComplete' : 'signupComplete',
      updatedProfile: session.profile,
      session,
      signupTrack,
      target,
      source,
      method,
      orgSlug: null,
      inviteClaimed,
    });
  };
}

function getSignupTrack(
  { account }: LoggedInSession,
  { source, inviteRecipientProfileId }: Pick<LoginCompleteInfo, 'source' | 'inviteRecipientProfileId'>,
): SignupTrack {
  if (!account.signupInvite) return source === 'startSubmission' ? 'submitter' : 'default';
  if (account.signupInvite.submissionId) return 'submissionInvite';
  return inviteRecipientProfileId ? 'profileInvite' : 'contactInvite';
}

/** How the visitor came, and what they saw before they signed in, as far as the device remembers. */
async function readConversion(beforeEventType = 'viewedStartPage') {
  const conversion: { landingEventType: string | null; conversionEventType: string | null } = {
    landingEventType: null,
    conversionEventType: null,
  };
  try {
    conversion.landingEventType = (await getTrackingSession())?.landingEventType ?? null;
    conversion.conversionEventType =
      (await getTrackingPageViewBeforeEvent(beforeEventType))?.eventType ?? null;
  } catch {
    // What was read until then serves.
  }
  return conversion;
}

/** The start screen greets a returning member by name, and offers the way in that they took last. */
function rememberLogin({ profile, account }: LoggedInSession, method: LoginCompleteInfo['method']) {
  const loginMethod: LoginMethod =
    method === 'google' || method === 'facebook' || method === 'apple' ? method : 'password';
  const email = loginMethod === 'password' ? account.email : null;
  return saveLastLoginInfo({ profileId: profile.id, fullName: profile.fullName, loginMethod, email });
}
