import { createCall } from '../../../test/orgs';
import {
  addCallsToCollectionStoreState,
  getCollectionCallsFromStoreState,
  getOlderCallsFromStoreState,
} from './callCollectionStore';

const [a, b, c, d] = [1, 2, 3, 4].map((id) => createCall({ id }));
const first = addCallsToCollectionStoreState({
  prevState: {},
  collectionId: 'list',
  newCalls: [a!, b!, c!, d!],
  position: 0,
  refreshKey: '1',
});
const read = (state: typeof first, refreshKey: string | number | null = '1') =>
  getCollectionCallsFromStoreState(state, 'list', refreshKey)?.map(({ id }) => id);

test.each([
  { reset: false, gives: [4, 1, 2, 3] },
  { reset: true, gives: [4] },
])(
  'a call that is listed already moves to the front; with reset $reset the list is $gives',
  ({ reset, gives }) => {
    const params = { collectionId: 'list', newCalls: [d!], position: 0, refreshKey: '1', reset };
    expect(read(addCallsToCollectionStoreState({ prevState: first, ...params }))).toEqual(gives);
  },
);

test('only calls that changed are replaced', () => {
  const newCalls = [{ ...a! }, { ...b!, saved: true }];
  const params = { collectionId: 'list', newCalls, position: 0, refreshKey: '1' };
  const next = addCallsToCollectionStoreState({ prevState: first, ...params });
  expect(next.submissionCategoriesBySlugs?.['vela/call-1']).toBe(a);
  expect(next.submissionCategoriesBySlugs?.['vela/call-2']?.saved).toBe(true);

  const same = addCallsToCollectionStoreState({ prevState: next, ...params });
  expect(same.submissionCategoriesBySlugs).toBe(next.submissionCategoriesBySlugs);
});

test('a list belongs to its refresh key', () => {
  expect(read(first, 1)).toBeUndefined();
  expect(read(first, null)).toBeUndefined();
  expect(getCollectionCallsFromStoreState(first, 'other', '1')).toBeNull();
  expect(() =>
    getCollectionCallsFromStoreState({ ...first, submissionCategoriesBySlugs: {} }, 'list', '1'),
  ).toThrow('Missing call for slug vela/call-1');
});

test.each([
  { stored: '1798097919933', asked: '1798097925000', isOlder: true },
  { stored: '1798097919933/{"free":true}', asked: '1798097925000/{"free":true}', isOlder: true },
  { stored: '1798097919933/{"free":true}', asked: '1798097925000/{"free":null}', isOlder: false },
])('the list of $stored can stand in for that of $asked: $isOlder', ({ stored, asked, isOlder }) => {
  const list = { collectionId: 'list', newCalls: [a!], position: 0, refreshKey: stored, reset: true };
  const state = addCallsToCollectionStoreState({ prevState: {}, ...list });
  expect(getOlderCallsFromStoreState(state, 'list', asked)).toEqual(isOlder ? [a] : null);
});
