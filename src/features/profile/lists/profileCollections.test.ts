import { range } from '@/core/lists';
import { getEmptyStoreState, type StoreState } from '@/core/store/storeState';
import type { Profile } from '@/features/profile/profile';
import type { Work } from '@/features/work/work';

import {
  addProfilesToCollectionStoreState,
  addProfilesWithWorksStoreState,
  getCollectionProfilesFromStoreState,
  mergeProfilesWithEntries,
} from './profileCollections';

const createProfile = (id: number, changes: Partial<Profile> = {}) =>
  ({ id, slug: `p${id}`, fullName: `Member ${id}`, ...changes }) as Profile;
const works = [{ slug: 'w' }] as unknown as Work[];

type ProfilePage = Parameters<typeof addProfilesToCollectionStoreState>[0];

function land(prevState: StoreState, ids: number[], page: Partial<ProfilePage> = {}): StoreState {
  return {
    ...prevState,
    ...addProfilesToCollectionStoreState({
      prevState,
      collectionId: 'list',
      refreshKey: 'k',
      newProfiles: ids.map((id) => createProfile(id)),
      total: null,
      complete: null,
      position: 0,
      ...page,
    }),
  };
}

const getIds = (state: StoreState, refreshKey = 'k') =>
  getCollectionProfilesFromStoreState(state, 'list', refreshKey).profiles?.map(({ id }) => id);

test('pages land in their places, each profile once', () => {
  const first = land(getEmptyStoreState(), [1, 2, 3], { entries: ['a', 'b', 'c'] });
  const second = land(first, [3, 4], { position: 3, entries: ['c2', 'd'], total: 9 });
  expect(getCollectionProfilesFromStoreState(second, 'list', 'k')).toMatchObject({
    profiles: [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 4 }],
    entries: ['a', 'b', 'c2', 'd'],
    total: 9,
    complete: null,
  });
  expect(second.profilesBySlug?.p1).toBe(first.profilesBySlug?.p1);

  expect(getIds(land(second, [5], { reset: true }))).toEqual([5]);
  expect(getIds(land(second, [6], { refreshKey: 'new' }), 'new')).toEqual([6]);
  expect(getIds(second, 'new')).toBeUndefined();
});

test('an empty list is a list; a list of unknown profiles is a fault', () => {
  const empty = land(getEmptyStoreState(), []);
  expect(getIds({ ...empty, profilesBySlug: null })).toEqual([]);

  const full = land(getEmptyStoreState(), [1]);
  expect(getIds({ ...full, profilesBySlug: null })).toBeUndefined();
  expect(() => getIds({ ...full, profilesBySlug: {} })).toThrow('Missing profile for slug p1');
});

test('cards without works keep the stored ones, but for covers', () => {
  const landCards = (collectionId: string) => {
    const page = { collectionId, refreshKey: 'k', total: null, complete: null, position: 0 };
    const state = {
      ...getEmptyStoreState(),
      profileTopWorksBySlug: { p1: works },
      profileTopCoversBySlug: { p1: works },
    };
    return addProfilesWithWorksStoreState({
      ...page,
      prevState: state,
      newProfilesWithWorks: [{ profile: createProfile(1), works: [] }],
    });
  };
  expect(landCards('discover/search').profileTopWorksBySlug).toEqual({ p1: works });
  expect(landCards('discover/Covers').profileTopCoversBySlug).toEqual({ p1: [] });
});

test('a reload of the first page renews its items and keeps the others', () => {
  const createItems = (ids: number[], entry: string) =>
    ids.map((id) => ({ profile: createProfile(id), entry }));
  const merged = mergeProfilesWithEntries(createItems(range(6), 'old'), createItems([7, 2, 0], 'new'));
  expect(merged.map(({ profile, entry }) => `${profile.id} ${entry}`)).toEqual([
    '0 new',
    '1 old',
    '2 new',
    '3 old',
    '4 old',
    '5 old',
    '7 new',
  ]);
});
