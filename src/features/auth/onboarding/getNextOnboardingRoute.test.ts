import type { LoggedInSession } from '@/core/session/session';
import type { ManagedRep } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { getNextOnboardingRoute } from './getNextOnboardingRoute';
import type { OnboardingStep } from './onboardingSteps';

const vela = { ...ana, id: 8, slug: 'vela', profileType: 'organization' } as const;
const rep = { managedProfile: vela } as unknown as ManagedRep;
const person = createSession();
const invited: LoggedInSession = {
  ...person,
  account: { ...person.account, signupInvite: { token: 'token' } },
};
const managing = (session: LoggedInSession) => ({ ...session, detail: { managedReps: [rep] } });
const members = { person, invited, rep: managing(person), invitedRep: managing(invited) };

test.each<{
  who: keyof typeof members;
  wants?: string;
  way: readonly (readonly [OnboardingStep, string | null])[];
}>([
  {
    who: 'person',
    way: [
      ['finishProfile', 'start-add-work'],
      ['checkDupes', 'start-add-work'],
      ['addWork', 'follow-love'],
      ['followLove', 'welcome'],
      ['welcome', null],
    ],
  },
  {
    who: 'invited',
    way: [
      ['finishProfile', 'accept-invite'],
      ['acceptInvite', 'follow-love'],
      ['followLove', 'start-add-work'],
      ['addWork', 'welcome'],
    ],
  },
  {
    who: 'invitedRep',
    way: [
      ['finishProfile', 'accept-invite'],
      ['acceptInvite', 'welcome'],
      ['followLove', 'welcome'],
    ],
  },
  {
    who: 'rep',
    wants: '/jobs',
    way: [
      ['finishProfile', 'start-add-work'],
      ['addWork', 'welcome'],
    ],
  },
  { who: 'rep', way: [['addWork', 'follow-love']] },
])('the way of $who who wants $wants', ({ who, wants = '', way }) => {
  for (const [currentStep, routeName] of way) {
    const finished = { currentStep, source: 'feed', target: wants, orgSlug: null };
    expect(getNextOnboardingRoute(finished, members[who])?.routeName ?? null, currentStep).toBe(routeName);
  }
});

test('the invite goes along to the screen that accepts it', () => {
  const finished = { currentStep: 'finishProfile', source: 'feed', target: '/vela', orgSlug: null } as const;
  expect(getNextOnboardingRoute(finished, invited)?.params).toEqual({
    inviteClaimed: 'token',
    target: '/vela',
    source: 'feed',
    orgSlug: null,
    signup: true,
  });
});
