import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { DEFAULT_WORK_FEED_PARAMS } from '../workFeedParams';
import { fetchCategoryFeedWorkCollection, fetchFeedWorkCollection } from './feedWorkCollection';

const ALL_HIDDEN = 'ai,teen-and-kids-fashion,family,artistic-nude,boudoir,glamour';
const paths = ['feedV2', 'latestV2', 'multi-feed', 'latest-multi-feed', 'feed-grouped', 'latest-grouped'];

async function ask(
  collectionId: string,
  extraParams: Record<string, unknown> = {},
  excludeSensitiveContent?: boolean,
) {
  const apiClient = new PretendApi();
  const feedRow = { score: 2 };
  for (const path of paths) {
    apiClient.on(
      `GET /v2/works/${path}`,
      { work: [createWork(), { ...createWork({ id: 2 }), feedRow }] },
      { total: '9' },
    );
  }
  const page = await fetchFeedWorkCollection(apiClient, {
    collectionId,
    offset: 25,
    limit: 50,
    extraParams: { ...DEFAULT_WORK_FEED_PARAMS, ...extraParams },
    excludeSensitiveContent,
  });
  const { path = '' } = apiClient.requests[0] ?? {};
  return {
    page,
    path: path.split('?')[0],
    query: Object.fromEntries(new URLSearchParams(path.split('?')[1])),
  };
}

test.each([
  { id: 'feed/popular/', path: 'feedV2', genre: 'global-feed', leftOut: ALL_HIDDEN },
  { id: 'feed/popular/all', path: 'feedV2', genre: 'global-feed', leftOut: ALL_HIDDEN },
  {
    id: 'feed/latest/glamour',
    path: 'latestV2',
    genre: 'glamour',
    leftOut: 'ai,teen-and-kids-fashion,family',
  },
  { id: 'feed/family', path: 'feedV2', genre: 'family', leftOut: 'ai,artistic-nude,boudoir,glamour' },
  { id: 'feed/popular/fashion,ai', path: 'feedV2', genre: 'fashion', leftOut: ALL_HIDDEN },
  { id: 'feed/popular/for-you', path: 'multi-feed', genre: undefined, leftOut: undefined },
  { id: 'feed/latest/for-you', path: 'latest-multi-feed', genre: undefined, leftOut: undefined },
])('$id asks $path for $genre without $leftOut', async ({ id, path, genre, leftOut }) => {
  const asked = await ask(id);
  expect(asked.path).toBe(`/v2/works/${path}`);
  const { contentCategorySlug, excludeContentCategorySlugs, primaryOnly, useFollowedCategoriesAsDefault } =
    asked.query;
  expect({ contentCategorySlug, excludeContentCategorySlugs }).toEqual({
    contentCategorySlug: genre,
    excludeContentCategorySlugs: leftOut,
  });
  expect([primaryOnly, useFollowedCategoriesAsDefault]).toEqual(
    genre ? [undefined, 'false'] : ['true', 'true'],
  );
  expect(asked.page).toMatchObject({ works: [{ slug: 'w1' }, { slug: 'w2' }], total: null, complete: null });
});

test('ranking parameters go along, in texts that the service can read', async () => {
  const { query } = await ask('feed/popular/', { decayDays: 90, originDate: 5, contentCategorySlugs: ['x'] });
  expect(query).toMatchObject({
    decayDays: '90',
    decayLength: '90d',
    date: '5',
    offset: '25',
    limit: '50',
    refreshedAt: '',
  });
  expect(query).not.toHaveProperty('contentCategorySlugs');
  expect(Object.values(query).filter((text) => /null|undefined|object/.test(text))).toEqual([]);
  expect(Number((await ask('feed/popular/')).query.date)).toBeGreaterThan(Date.now() - 10_000);
});

test.each([
  { id: 'feed/popular/', genres: 'global-feed', leftOut: ALL_HIDDEN, weight: undefined },
  { id: 'feed/popular/ai', genres: 'ai', leftOut: ALL_HIDDEN.slice(3), weight: undefined },
  { id: 'feed/latest/fashion,ai', genres: 'fashion,ai', leftOut: ALL_HIDDEN.slice(3), weight: '0.15' },
  {
    id: 'feed/latest/fashion',
    genres: 'fashion',
    leftOut: 'hair,men',
    weight: '0.15',
    chosen: ['hair', 'men'],
  },
])('$id in groups asks for $genres', async ({ id, genres, leftOut, weight, chosen = [] }) => {
  const experimental = { experimentalCategoryFeed: 'grouped', excludeContentCategorySlugs: chosen };
  const { page, path, query } = await ask(id, experimental);
  expect(path).toBe(`/v2/works/${id.includes('latest') ? 'latest' : 'feed'}-grouped`);
  const { contentCategorySlugs, excludeContentCategorySlugs, minContentCategoryWeight, originDate } = query;
  expect([contentCategorySlugs, excludeContentCategorySlugs, minContentCategoryWeight, originDate]).toEqual([
    genres,
    leftOut,
    weight,
    undefined,
  ]);
  expect(page.entries).toEqual([null, { score: 2 }]);
});

test('a screen that knows no ranking still gets no sensitive works where there may be none', async () => {
  expect((await ask('feed/popular/', {}, true)).query.excludeSensitiveContent).toBe('true');
  expect((await ask('feed/popular/')).query.excludeSensitiveContent).toBe('false');
});

test('without groups the following feed holds no works, and nobody is asked', async () => {
  expect(await ask('feed/following/fashion')).toMatchObject({
    path: '',
    page: { works: [], complete: true },
  });
});

test('other screens rank over the whole index, in a genre of their own', async () => {
  const apiClient = new PretendApi().on(
    'GET /v2/works/multi-feed',
    { work: [] },
    { total: 4, complete: true },
  );
  const page = await fetchCategoryFeedWorkCollection({
    apiClient,
    feedType: 'popular',
    categorySlugs: [],
    useOriginalWorkIndex: true,
    offset: 0,
    limit: 25,
    extraParams: { contentCategorySlugs: ['beauty'] },
  });
  expect(page).toMatchObject({ total: 4, complete: true });
  expect(apiClient.asked('GET /v2/works/multi-feed')[0]).toMatchObject({ contentCategorySlug: 'beauty' });
});
