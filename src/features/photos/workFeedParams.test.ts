import {
  getFeedWorkCollectionId,
  parseFeedTypeAndCategorySlugs,
  parseFeedTypeAndCategorySlugsFromParams,
} from '@/navigation/paths/feedTypes';

import {
  DEFAULT_WORK_FEED_PARAMS,
  getDefaultFeedParamsForFeedType,
  parseWorkFeedParams,
  type WorkFeedParams,
} from './workFeedParams';

test('a feed has one id', () => {
  expect(getFeedWorkCollectionId()).toBe('feed/popular/');
  expect(getFeedWorkCollectionId('latest', ['fashion', 'beauty'])).toBe('feed/latest/fashion,beauty');
  expect(getFeedWorkCollectionId(null, 'fashion')).toBe('feed/popular/fashion');
});

test.each<[unknown, unknown, string, string[]]>([
  ['fashion', undefined, 'popular', ['fashion']], // a genre in the place of the type
  ['for-you', '', 'popular', ['for-you']],
  ['fashion', 'beauty', 'popular', ['beauty']],
  ['latest', ' fashion , beauty,,', 'latest', ['fashion', 'beauty']],
  ['latest', ['fashion', 'beauty'], 'latest', ['fashion', 'beauty']],
  ['latest', [' '], 'latest', []],
  ['popular', 'all', 'popular', []],
  ['following', 'fashion', 'following', []],
  ['best', 7, 'popular', []],
])('type %j and genres %j read as the %s feed of %j', (type, category, feedType, categorySlugs) => {
  expect(parseFeedTypeAndCategorySlugs(type, category)).toEqual({ feedType, categorySlugs });
});

test('a feed screen without parameters shows the genres that the member follows', () => {
  expect(parseFeedTypeAndCategorySlugsFromParams({}).categorySlugs).toEqual(['for-you']);
  expect(parseFeedTypeAndCategorySlugsFromParams({ type: 'latest' }).categorySlugs).toEqual([]);
});

test.each<{ values: Record<string, unknown>; gives: Partial<WorkFeedParams> }>([
  { values: {}, gives: {} },
  { values: { decayDays: '90', cutoffDays: 3 }, gives: { decayDays: 90, cutoffDays: 3 } },
  { values: { decayDays: '0', decay: 'much' }, gives: {} },
  {
    values: { allowCached: 'false', includeGloballyMuted: 'true' },
    gives: { allowCached: false, includeGloballyMuted: true },
  },
  { values: { allowCached: 'yes' }, gives: { allowCached: false } },
  {
    values: { excludeContentCategorySlugs: 'ai, family' },
    gives: { excludeContentCategorySlugs: ['ai', 'family'] },
  },
  { values: { originDate: '2024-03-01' }, gives: { originDate: new Date(2024, 2, 1).getTime() } },
  { values: { originDate: '1709251200000' }, gives: { originDate: 1709251200000 } },
  { values: { originDate: '0', date: '1709251200000' }, gives: { originDate: 1709251200000 } },
])('$values', ({ values, gives }) => {
  expect(parseWorkFeedParams({ values })).toEqual({ ...DEFAULT_WORK_FEED_PARAMS, ...gives });
});

test("a caller's defaults stand where nothing is chosen, but not for the genres to leave out", () => {
  const defaults = {
    ...DEFAULT_WORK_FEED_PARAMS,
    decayDays: 5,
    allowCached: false,
    excludeContentCategorySlugs: ['ai'],
  };
  const params = parseWorkFeedParams({ values: { decay: 1 }, defaults, viewerSlug: 'ana', refreshedAt: 9 });
  expect(params).toEqual({
    ...defaults,
    decay: 1,
    excludeContentCategorySlugs: [],
    profileSlug: 'ana',
    refreshedAt: 9,
  });
});

test.each([
  { type: 'popular', genres: [], boost: 1.2, batch: 1 },
  { type: 'popular', genres: ['food', 'for-you'], boost: 1.2, batch: 1 },
  { type: 'latest', genres: ['food'], boost: 1, batch: 15 },
  { type: 'latest', genres: ['fashion'], boost: 1.2, batch: 15 },
] as const)('the $type feed of $genres', ({ type, genres, boost, batch }) => {
  expect(getDefaultFeedParamsForFeedType(type, genres)).toMatchObject({
    multiCreditBoost: boost,
    postBatchLimit: batch,
  });
});
