import { getEmptyStoreState, type StoreState } from '@/core/store/storeState';

import { ana } from '../../../test/members';
import { createCredit, createWork } from '../../../test/works';
import type { FeedRow, Work } from './work';
import {
  addWorksToCollectionStoreState,
  getCollectionInfoFromStoreState,
  getCollectionWorksFromStoreState,
  invalidateWorkCollectionStoreState,
  isSubmissionCollection,
  updateWorkCollectionFocusedSlug,
} from './workCollectionStore';

const id = 'feed/popular/';
const works = (...slugs: string[]) => slugs.map((slug, index) => createWork({ id: index + 1, slug }));

interface Page {
  readonly slugs: string[];
  readonly position?: number;
  readonly reset?: boolean;
  readonly score?: number;
}

function land(state: StoreState, { slugs, position = 0, reset, score }: Page): StoreState {
  const newWorks = works(...slugs);
  const newEntries = score === undefined ? null : newWorks.map(() => ({ score }) as FeedRow);
  return {
    ...state,
    ...addWorksToCollectionStoreState({
      prevState: state,
      collectionId: id,
      newWorks,
      newEntries,
      position,
      complete: false,
      reset,
    }),
  };
}

const landAll = (...pages: Page[]) => pages.reduce(land, getEmptyStoreState());
const getCollection = (state: StoreState) => state.workCollectionsById![id]!;

test.each<{ name: string; pages: Page[]; gives: string[] }>([
  { name: 'a first page', pages: [{ slugs: ['a', 'b'] }], gives: ['a', 'b'] },
  {
    name: 'a new first page in place of the whole list',
    pages: [{ slugs: ['a', 'b', 'c'] }, { slugs: ['c', 'd'], reset: true }],
    gives: ['c', 'd'],
  },
  {
    name: 'a page beyond the end',
    pages: [{ slugs: ['a', 'b'] }, { slugs: ['c'], position: 50 }],
    gives: ['a', 'b', 'c'],
  },
  {
    name: 'a page with works that stand before it',
    pages: [{ slugs: ['a', 'b'] }, { slugs: ['b', 'c', ''], position: 2 }],
    gives: ['a', 'b', 'c'],
  },
  {
    name: 'a page with a work that stood after it',
    pages: [{ slugs: ['a', 'b', 'c', 'd'] }, { slugs: ['d'], position: 1 }],
    gives: ['a', 'd', 'b', 'c'],
  },
  {
    name: 'slugs that every object knows',
    pages: [{ slugs: ['constructor', '__proto__'] }],
    gives: ['constructor', '__proto__'],
  },
])('lands $name', ({ pages, gives }) => {
  const state = landAll(...pages);
  expect(getCollection(state).slugs).toEqual(gives);
  expect(getCollectionWorksFromStoreState(state, id)!.map(({ slug }) => slug)).toEqual(gives);
});

test('entries stay with their works, also of those that left the list', () => {
  const state = landAll({ slugs: ['a', 'b'], score: 1 }, { slugs: ['b'], score: 2, reset: true });
  expect(getCollection(state).entriesBySlug).toEqual({ a: { score: 1 }, b: { score: 2 } });
});

test('a credited profile is added, but one that the store knows better stays', () => {
  const known = { ...ana, fullName: 'Ana Maria Prado' };
  const state = { ...getEmptyStoreState(), profilesBySlug: { ana: known } };
  const credits = [createCredit(), createCredit({ creditedProfile: { id: 8, slug: 'bo' } })];
  const changes = addWorksToCollectionStoreState({
    prevState: state,
    collectionId: id,
    newWorks: [createWork({ credits })],
    position: 0,
    complete: true,
  });
  expect(changes.profilesBySlug!.ana).toBe(known);
  expect(changes.profilesBySlug!.bo).toMatchObject({ id: 8 });
});

test('an invalidated collection keeps all that it shows, until a page lands', () => {
  const before = landAll({ slugs: ['a'], score: 1 });
  const state = { ...before, ...invalidateWorkCollectionStoreState(before) };
  expect(getCollection(state)).toEqual({ ...getCollection(before), invalidatedAt: expect.any(Number) });
  expect(getCollection(land(state, { slugs: ['b'], position: 1 })).invalidatedAt).toBeNull();
});

test('a focused work is remembered, also for a collection that has no works yet', () => {
  const state = {
    ...getEmptyStoreState(),
    ...updateWorkCollectionFocusedSlug(getEmptyStoreState(), id, 'a'),
  };
  expect(getCollection(state)).toMatchObject({ focusedSlug: 'a', slugs: null });
  expect(updateWorkCollectionFocusedSlug(state, id, 'a')).toBeNull();
  expect(getCollection(land(state, { slugs: ['b'] })).focusedSlug).toBe('a');
});

test('a part of the works can be read; a work that is missing is an error', () => {
  const state = landAll({ slugs: ['a', 'b', 'c'] });
  const read = (start?: number, end?: number) =>
    getCollectionWorksFromStoreState(state, id, start, end)?.map(({ slug }: Work) => slug);
  expect(read(1, 2)).toEqual(['b']);
  expect(getCollectionWorksFromStoreState(state, 'feed/latest/')).toBeNull();
  expect(() => getCollectionWorksFromStoreState({ ...state, worksBySlug: {} }, id)).toThrow(
    'Missing work for slug a',
  );
});

test.each([
  ['profile/ana/hot', 'Ana Prado'],
  ['profile/ana/loved', 'Loved by Ana Prado'],
  ['profile/bo/hot', null],
  ['list/ana/loved', null],
])('%s is titled %s', (collectionId, title) => {
  const state = { ...getEmptyStoreState(), profilesBySlug: { ana } };
  expect(getCollectionInfoFromStoreState(state, collectionId).collectionTitle).toBe(title);
});

test.each([
  ['submission/7/team', true],
  ['profile/ana/covers', false],
])('%s is of a submission: %s', (collectionId, isSubmission) => {
  expect(isSubmissionCollection(collectionId)).toBe(isSubmission);
});
