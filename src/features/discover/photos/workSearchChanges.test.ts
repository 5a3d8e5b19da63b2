import { DEFAULT_WORK_SEARCH_PARAMS, type WorkSearchParams } from '@/features/photos/workSearchParams';

import { getAdminLabel, getClearedFilters, getSearchChanges } from './workSearchChanges';

test.each<{ values: object; current: WorkSearchParams; changes: WorkSearchParams }>([
  { values: { sort: 'similarityAndLoves' }, current: { sort: 'loves' }, changes: { sort: undefined } },
  { values: { sort: 'similarityAndLoves' }, current: {}, changes: {} },
  {
    values: { sort: 'loves', text: 'red' },
    current: { text: 'red' },
    changes: { sort: 'loves', text: 'red' },
  },
  // An emptied or broken number leaves the one that the search has.
  { values: { similarityProbes: '' }, current: { similarityProbes: 10 }, changes: {} },
  {
    values: { similarityProbes: '30' },
    current: { similarityProbes: 10 },
    changes: { similarityProbes: undefined },
  },
])('$values over $current changes $changes', ({ values, current, changes }) =>
  expect(getSearchChanges({ ...values }, { current, defaults: DEFAULT_WORK_SEARCH_PARAMS })).toStrictEqual(
    changes,
  ),
);

test('clearing keeps what is looked for', () =>
  expect(
    getClearedFilters({ text: 'red', workSlug: 'a', imageUrl: 'https://x', sort: 'loves', excludeAI: false }),
  ).toStrictEqual({ sort: undefined, excludeAI: undefined }));

test('names the settings of staff in their order', () => {
  expect(getAdminLabel({ text: 'red', sort: 'loves' })).toBeNull();
  expect(
    getAdminLabel({
      similarityProbes: 10,
      includeGloballyMuted: true,
      imageUrl: 'https://pelgra.test/a.jpg',
    }),
  ).toBe('imageUrl: ..., includeGloballyMuted: true, similarityProbes: 10');
});
