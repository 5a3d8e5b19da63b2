import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { ana } from '../../../test/members';
import { createCredit, createWork } from '../../../test/works';
import type { FeedRow, SearchRow, Work } from './work';
import {
  updateCollectionWorksBySlug,
  updateProfileStoreState,
  updateWorksBySlug,
  updateWorkStoreState,
} from './workStore';

const stored = createWork({ loved: true, caption: 'Dawn', feedRow: { score: 1 } as FeedRow });
const map = { w1: stored, w2: createWork({ id: 2 }) };

test('an equal work changes nothing, another one replaces it whole', () => {
  expect(updateWorksBySlug(map, [{ ...stored, credits: [...stored.credits] }])).toBe(map);
  const fresh = createWork({ loveCount: 3 });
  expect(updateWorksBySlug(map, [fresh])).toEqual({ ...map, w1: fresh });
});

test.each<{ page: Partial<Work>; changes: Partial<Work> | null }>([
  { page: { loved: undefined }, changes: null },
  { page: { caption: 'Dusk', credits: [createCredit({ id: 9 })], tags: ['fashion'] }, changes: null },
  { page: { loved: false }, changes: { loved: false } },
  { page: { loved: undefined, loveCount: 5, caption: 'Dusk' }, changes: { loveCount: 5 } },
  { page: { blockStatus: 'blockedByOther' }, changes: { blockStatus: 'blockedByOther' } },
  { page: { searchRow: { distance: 1 } as SearchRow }, changes: { searchRow: { distance: 1 } as SearchRow } },
  { page: { feedRow: { score: 1 } as FeedRow }, changes: null },
  { page: { feedRow: null }, changes: null }, // a list without a ranking
])('a list that brings $page changes $changes', ({ page, changes }) => {
  const next = updateCollectionWorksBySlug(map, [{ ...stored, ...page }]);
  if (!changes) expect(next).toBe(map);
  expect(next.w1).toEqual({ ...stored, ...changes });
  expect(next.w2).toBe(map.w2);
});

test('a change is laid over the work as it stands; a work that is not stored stays away', () => {
  const state = { ...getEmptyStoreState(), worksBySlug: map };
  const change = updateWorkStoreState(state, 'w1', ({ loveCount }) => ({ loveCount: loveCount + 1 }));
  expect(change!.worksBySlug!.w1).toEqual({ ...stored, loveCount: 1 });
  expect(updateWorkStoreState(state, 'constructor', { muted: true })).toBeNull();
});

test('a profile is added once', () => {
  const store = createStore(getEmptyStoreState());
  updateProfileStoreState(store, ana);
  updateProfileStoreState(store, { ...ana, fullName: 'A. Prado' });
  expect(store.getState().profilesBySlug!.ana).toEqual(ana);
});
