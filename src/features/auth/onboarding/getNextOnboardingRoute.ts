import { getDefaultOrgForRep, getManagedOrgBySlug } from '@/core/session/managedProfiles';
import { isLoggedIn, type Session } from '@/core/session/session';
import type { RouteRecord } from '@/navigation/routeNames';

import { getOnboardingStepNumber, type OnboardingParams, type OnboardingStep } from './onboardingSteps';
import { getSignupCompleteTargetPath } from './signupTarget';

type FinishedStep = Pick<OnboardingParams, 'source' | 'target' | 'orgSlug'> & {
  readonly currentStep: OnboardingStep;
};

/** Where a new member goes on, once their profile is finished; null at the end of the way. */
export function getNextOnboardingRoute(finished: FinishedStep, session: Session | null): RouteRecord | null {
  const { currentStep, source, target, orgSlug } = finished;
  const inviteToken = getSignupInviteToken(session);
  const isInvitedRep = Boolean(inviteToken && getActingOrg(session, null));
  const { targetIntentionLevel } = getSignupCompleteTargetPath(finished);
  const isOrgInHurry = getActingOrg(session, orgSlug) !== null && targetIntentionLevel === 'high';

  const stepNumber = getOnboardingStepNumber(currentStep, { inviteClaimed: inviteToken });
  const isBefore = (step: OnboardingStep) =>
    stepNumber < getOnboardingStepNumber(step, { inviteClaimed: inviteToken });
  const params = { target, source, orgSlug };

  if (inviteToken && isBefore('acceptInvite')) {
    return { routeName: 'accept-invite', params: { ...params, inviteClaimed: inviteToken, signup: true } };
  }
  if (session) {
    if (!inviteToken && isBefore('addWork')) return { routeName: 'start-add-work', params };
    if (isBefore('followLove') && !isInvitedRep && !isOrgInHurry) return { routeName: 'follow-love', params };
    if (inviteToken && isBefore('addWork') && !isInvitedRep) return { routeName: 'start-add-work', params };
  }
  return isBefore('welcome') ? { routeName: 'welcome', params } : null;
}

/** The invite by which the member signed up. */
function getSignupInviteToken(session: Session | null): string | null {
  return (isLoggedIn(session) && session.account.signupInvite?.token) || null;
}

/** The organisation for which the member signs up, or else the one that they act for. */
export function getActingOrg(session: Session | null, orgSlug: string | null) {
  if (!isLoggedIn(session)) return null;
  return (orgSlug ? getManagedOrgBySlug(session, orgSlug) : null) ?? getDefaultOrgForRep(session.detail);
}
