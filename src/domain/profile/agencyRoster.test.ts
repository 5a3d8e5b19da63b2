import { ana, createSession } from '../../../test/members';
import { canEditRoster, canShowAgencyRoster } from './agencyRoster';
import type { Profile } from './profile';

const agency: Profile = {
  ...ana,
  id: 20,
  profileType: 'organization',
  organizationAccountType: 'agency',
  defaultSpecialtyName: 'Talent Agency',
};
const rep = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: agency, title: 'Booker' }] },
};

test.each([
  { name: 'a basic agency', changes: {}, visitor: false, own: true },
  { name: 'a premium agency', changes: { profileLevel: 'pro' }, visitor: true, own: true },
  {
    name: 'an agency without talents',
    changes: { profileLevel: 'pro', defaultSpecialtyName: 'PR Agency' },
    visitor: false,
    own: false,
  },
  { name: 'an unclaimed agency', changes: { securityLevel: 0 }, visitor: true, own: true },
] as const)(
  '$name shows its roster to visitors: $visitor, to its reps: $own',
  ({ changes, visitor, own }) => {
    expect(canShowAgencyRoster({}, { ...agency, ...changes })).toBe(visitor);
    expect(canShowAgencyRoster(rep, { ...agency, ...changes })).toBe(own);
  },
);

test('reps and staff edit the roster of an agency', () => {
  const sessions = [{}, createSession(), rep, createSession({ securityLevel: 35 })];
  expect(sessions.map((session) => canEditRoster(session, agency))).toEqual([false, false, true, true]);
  expect(canEditRoster(rep, { ...agency, organizationAccountType: 'brand' })).toBe(false);
});
