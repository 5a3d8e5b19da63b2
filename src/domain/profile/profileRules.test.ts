import { isProfileIncomplete } from '@/core/session/isProfileIncomplete';
import { getDefaultOrgForRep, getSelectableProfiles } from '@/core/session/managedProfiles';

import { ana, createSession } from '../../../test/members';
import type { ManagedRep, Profile } from './profile';
import {
  canProfileHaveHero,
  canProfileSubmit,
  isBasicNonPublisherOrgProfile,
  isMetricCity,
  isOrgRep,
  isPremiumNonPublisherOrgProfile,
  isProfileConvertedFromOrg,
  isProfileOwner,
  isProfilePublic,
  sortReps,
} from './profileRules';

const member = { fullName: 'Ana Vidal', defaultSpecialtyName: 'Photographer', cityName: 'Lisbon, Portugal' };

test.each([
  [{}, false],
  [{ fullName: 'Anonymous Member' }, true],
  [{ fullName: '  ' }, true],
  [{ defaultSpecialtyName: 'Other' }, true],
  [{ cityName: null }, true],
])('a member with %o is incomplete: %s', (changes, expected) => {
  expect(isProfileIncomplete({ ...member, ...changes })).toBe(expected);
});

const vela = { ...ana, id: 20, slug: 'vela', profileType: 'organization' } as const;

test.each([
  { type: 'publisher', level: 'basic', hero: false, submits: false, isBasic: false, isPremium: false },
  { type: 'publisher', level: 'founding', hero: true, submits: false, isBasic: false, isPremium: false },
  { type: 'agency', level: 'basic', hero: false, submits: true, isBasic: true, isPremium: false },
  { type: 'agency', level: 'founding', hero: true, submits: true, isBasic: false, isPremium: false },
  { type: 'brand', level: 'pro', hero: true, submits: true, isBasic: false, isPremium: true },
] as const)('a $type at the level $level', ({ type, level, hero, submits, isBasic, isPremium }) => {
  const profile: Profile = { ...vela, organizationAccountType: type, profileLevel: level };
  expect(canProfileHaveHero(profile)).toBe(hero);
  expect(canProfileHaveHero({ ...profile, blockStatus: 'blockedByOther' })).toBe(false);
  expect(canProfileSubmit(profile)).toBe(submits);
  expect(isBasicNonPublisherOrgProfile(profile)).toBe(isBasic);
  expect(isPremiumNonPublisherOrgProfile(profile)).toBe(isPremium);
});

describe('the organisations of a member', () => {
  const represent = (fullName: string, securityLevel: number, changes: Partial<Profile> = {}) =>
    ({ managedProfile: { ...vela, fullName, securityLevel, ...changes } }) as ManagedRep;
  const managedReps = [
    represent('Unclaimed', 0, { organizationAccountType: 'agency' }),
    represent('Rosa', 40, { profileType: 'creative', organizationAccountType: 'brand' }),
    represent('Vela', 30),
    represent('Arco', 30),
  ];
  const session = { ...createSession(), detail: { managedReps } };

  test('they act for the best established one', () => {
    expect(getDefaultOrgForRep({ managedReps })?.fullName).toBe('Arco');
    expect(getDefaultOrgForRep({ managedReps: managedReps.slice(0, 2) })).toBeNull();
    expect(getDefaultOrgForRep({})).toBeNull();
  });

  test('they may act as themselves and as all that are claimed', () => {
    const names = getSelectableProfiles(session).map(({ fullName }) => fullName);
    expect(names).toEqual([ana.fullName, 'Rosa', 'Arco', 'Vela']);
    expect(getSelectableProfiles({})).toEqual([]);
  });

  test('they own them, and represent organisations of a kind', () => {
    expect([ana, vela, { id: 99 }].map((profile) => isProfileOwner(profile, session))).toEqual([
      true,
      true,
      false,
    ]);
    expect([isOrgRep(session, 'agency'), isOrgRep(session, 'brand'), isOrgRep({}, 'agency')]).toEqual([
      true,
      false,
      false,
    ]);
  });

  test('who has one and a contact name or no own name was an organisation before', () => {
    const detail = { managedReps };
    expect(isProfileConvertedFromOrg({ profile: { fullName: 'Brand Rep' }, detail })).toBe(true);
    expect(isProfileConvertedFromOrg({ profile: { fullName: 'Ana', contactName: 'Ana' }, detail })).toBe(
      true,
    );
    expect(isProfileConvertedFromOrg({ profile: { fullName: 'Ana' }, detail })).toBe(false);
    expect(isProfileConvertedFromOrg({ profile: { fullName: 'Brand Rep' }, detail: {} })).toBe(false);
  });
});

test('the people of an organisation without a position come last', () => {
  const reps = [{ displayPosition: 0 }, { displayPosition: 5 }, {}, { displayPosition: 1 }];
  expect(sortReps(reps)).toEqual([reps[3], reps[1], reps[0], reps[2]]);
});

test('rejected, deleted and locked profiles are not public', () => {
  const admin = { locked: true } as Profile['admin'];
  const profiles = [
    { securityLevel: 0 },
    { securityLevel: 15 },
    { securityLevel: 5 },
    { securityLevel: 30, admin },
  ];
  expect(profiles.map(isProfilePublic)).toEqual([true, false, false, false]);
});

test('only cities of the United States measure in inches', () => {
  const cities = ['Austin, TX', 'Paris, France', 'Toronto, ON, Canada', null];
  expect(cities.map((cityName) => isMetricCity({ cityName }))).toEqual([false, true, true, true]);
});
