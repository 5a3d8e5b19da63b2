import type { Profile } from '@/domain/profile/profile';

import { updateProfilesBySlugStoreState } from './profileStore';

const stored = {
  id: 1,
  slug: 'ana',
  fullName: 'Ana Vidal',
  agencies: [],
  detail: { bio: 'Portraits' },
} as unknown as Profile;
const { detail, ...short } = stored;
const state = { profilesBySlug: { ana: stored } };

test('a short profile does not take the details away', () => {
  expect(updateProfilesBySlugStoreState(state, [{ ...short, agencies: [] }], 'latest').profilesBySlug).toBe(
    state.profilesBySlug,
  );
  expect(
    updateProfilesBySlugStoreState(state, [{ ...short, fullName: 'Ana V' }], 'latest').profilesBySlug,
  ).toEqual({
    ana: { ...short, fullName: 'Ana V', detail },
  });
});

test('each profile is merged into the one stored before the call', () => {
  const first = { ...short, detail: { bio: 'First' } };
  const { profilesBySlug } = updateProfilesBySlugStoreState(
    state,
    [first, { ...short, fullName: 'Second' }],
    'latest',
  );
  expect(profilesBySlug?.ana).toEqual({ ...short, fullName: 'Second', detail });
});

test('an older profile never takes the place of the stored one, but comes where there is none', () => {
  const guest = { ...short, id: 2, slug: 'constructor' };
  const { profilesBySlug } = updateProfilesBySlugStoreState(
    state,
    [{ ...short, fullName: 'X' }, guest],
    'older',
  );
  expect(profilesBySlug?.ana).toBe(stored);
  expect(profilesBySlug?.constructor).toBe(guest);
});

test('an older record tells only that somebody has left', () => {
  const gone = { ...short, fullName: 'X', deletedDate: 5 };
  expect(updateProfilesBySlugStoreState(state, [gone], 'older').profilesBySlug).toEqual({
    ana: { ...stored, deletedDate: 5 },
  });
});

test('what the profile’s own page no longer names is gone', () => {
  const known = { ...stored, summary: { loveCount: 1 }, social: { instagramFollowerCount: 5 } } as Profile;
  const whole = { ...short, detail: {}, summary: { loveCount: 2 } } as Profile;
  expect(
    updateProfilesBySlugStoreState({ profilesBySlug: { ana: known } }, [whole], 'latest').profilesBySlug?.ana,
  ).toBe(whole);
});
