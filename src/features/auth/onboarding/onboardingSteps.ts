import { readFlag, readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';

const steps = [
  'loginComplete',
  'signupComplete',
  'notificationsPrompt',
  'finishProfile',
  'checkDupes',
  'acceptInvite',
  'addWork',
  'followLove',
  'welcome',
] as const;

/** What a new member has just finished on the way into the app. */
export type OnboardingStep = (typeof steps)[number];

/** Who came by an invite follows the inviter's circle before showing photos. */
const invitedSteps: readonly string[] = [
  ...steps.slice(0, steps.indexOf('addWork')),
  'followLove',
  'addWork',
  'welcome',
];

/** A step's place on the way; what is no step lies before them all. */
export function getOnboardingStepNumber(
  step: string,
  { inviteClaimed }: { readonly inviteClaimed: unknown },
): number {
  return (inviteClaimed ? invitedSteps : (steps as readonly string[])).indexOf(step);
}

const signupTracks = ['submissionInvite', 'profileInvite', 'contactInvite', 'submitter', 'default'] as const;

/** What brought a member to sign up. */
export type SignupTrack = (typeof signupTracks)[number];

export type OnboardingParams = ReturnType<typeof parseOnboardingParams>;

/** What each step hands on to the next. */
export function parseOnboardingParams(params: RouteParams) {
  const { source, target, method, inviteClaimed, signupTrack, orgSlug } = params;
  return {
    /** Where in the app the visitor was asked to sign in. */
    source: readText(source) ?? '',
    /** The page that they were on, or wanted. */
    target: readText(target) ?? '',
    method: readText(method) ?? '',
    /** The invite's token, or just that there was one. */
    inviteClaimed: readFlag(inviteClaimed) ?? readText(inviteClaimed) ?? false,
    signupTrack: signupTracks.find((track) => track === signupTrack) ?? null,
    /** The organisation that they sign up for. */
    orgSlug: readText(orgSlug),
  };
}
