import { createRep, vela } from '../../../../test/orgs';
import { getClaimSubject } from './ClaimOrgBox';
import { getOrgBio } from './getOrgBio';
import { fitsIntoLine, getPublicReps } from './orgRules';

test('a team stands in its own order, then by name, without who is not shown', () => {
  const reps = [
    createRep('Zoe'),
    createRep('Mo', { displayPosition: 2 }),
    createRep('Ada'),
    createRep('Hidden', { displayPublicly: false, displayPosition: 1 }),
    createRep('Kim', { displayPosition: 0 }),
  ];
  expect(getPublicReps(reps).map(({ repProfile }) => repProfile.fullName)).toEqual([
    'Mo',
    'Ada',
    'Kim',
    'Zoe',
  ]);
});

test.each([
  { parts: ['basic', 'x'.repeat(20), 'y'.repeat(12)], fits: true },
  { parts: ['basic', 'x'.repeat(20), 'y'.repeat(13)], fits: false },
  { parts: ['elite', 'x'.repeat(32), null], fits: true },
])('$parts in one line: $fits', ({ parts, fits }) => {
  expect(fitsIntoLine(parts)).toBe(fits);
});

test.each([
  { profile: vela, bio: 'Our own words.', text: 'Our own words.' },
  { profile: vela, bio: null, text: 'Vela is a publication based in Lisbon, Portugal.' },
  { profile: { ...vela, cityName: null }, bio: '', text: 'Vela is a publication.' },
  {
    profile: { ...vela, defaultSpecialtyName: 'PR Agency' },
    bio: null,
    text: 'Vela is a PR agency based in Lisbon, Portugal.',
  },
  { profile: { ...vela, defaultSpecialtyName: '' }, bio: null, text: '' },
])('the bio "$bio" reads "$text"', ({ profile, bio, text }) => {
  expect(getOrgBio(profile, { bio })).toBe(text);
});

test('a claim says what is claimed', () => {
  expect(getClaimSubject(vela)).toBe('Claim Publisher Request: Vela (vela)');
  expect(getClaimSubject({ ...vela, organizationAccountType: null })).toBe('Claim Org Request: Vela (vela)');
});
