import { range } from '@/core/lists';

import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { createCredit, createWork } from '../../../../test/works';
import { type BlendedFeedItem, type FeedSpec, fetchBlendedFeed } from './blendedFeed';
import { fetchFollowingFeedWorks } from './followingFeedWorks';
import type { FollowingFeedEntry } from './followingFeedWorks';

const PATTERNS = { P: 1, T: 2, N: 1, B: 0.5 };

/** Sources named by a letter; each has as many items as it says. */
function createBlend(
  sizes: Partial<Record<keyof typeof PATTERNS, number>>,
  sharedIds: Record<string, number> = {},
) {
  const asked: string[] = [];
  const feedSpecs = (Object.keys(sizes) as (keyof typeof PATTERNS)[]).map((id, place): FeedSpec<string> => {
    const items = range(sizes[id]!).map((index): BlendedFeedItem<string> => {
      const entry = `${id}${index}`;
      const workId = sharedIds[entry] ?? place * 1000 + index + 1;
      return { id: workId, work: createWork({ id: workId }), entry };
    });
    const fetchItems = async ({ offset, limit }: { offset: number; limit: number }) => {
      asked.push(`${id} ${offset}+${limit}`);
      return {
        items: items.slice(offset, offset + limit),
        total: null,
        complete: offset + limit >= items.length,
      };
    };
    return { id, fetchItems, repetitionPattern: PATTERNS[id] };
  });
  const cache = new Map();
  const read = async (offset: number, limit: number) => {
    asked.length = 0;
    const items = await fetchBlendedFeed({ id: 'feed', feedSpecs, cache, offset, limit });
    return items.map(({ entry }) => entry).join(' ');
  };
  return { read, asked };
}

test('sources take turns, and only those that run out are asked again', async () => {
  const { read, asked } = createBlend({ P: 100, T: 100, N: 100, B: 100 });
  expect(await read(0, 12)).toBe('P0 T0 T1 N0 P1 T2 T3 N1 B0 P2 T4 T5');
  expect(asked).toEqual(['P 0+12', 'T 0+12', 'N 0+12', 'B 0+12']);
  expect(await read(12, 15)).toBe('N2 P3 T6 T7 N3 B1 P4 T8 T9 N4 P5 T10 T11 N5 B2');
  expect(asked).toEqual(['T 12+15']);
});

test('the others go on when a source has nothing left, until all are used up', async () => {
  const { read, asked } = createBlend({ P: 1, T: 3, N: 0 });
  expect(await read(0, 3)).toBe('P0 T0 T1');
  expect(await read(3, 3)).toBe('T2');
  expect(await read(6, 3)).toBe('');
  expect(asked).toEqual([]);
});

test('a work of two sources keeps its first place', async () => {
  const { read } = createBlend({ P: 2, T: 2 }, { T0: 1 });
  expect(await read(0, 4)).toBe('P0 T1 P1');
});

describe('the following feed', () => {
  const followed = createCredit({ creditedProfile: { id: 8, slug: 'bo', followed: true } });
  const feedRow = { postCount: 3 } as never;
  const params = { collectionId: 'feed/following/', offset: 0, limit: 25 };
  const forAna = { ...params, extraParams: { profileSlug: 'ana' } };
  const createApi = () =>
    new PretendApi()
      .on('GET /v2/works/following-grouped', {
        work: [
          createWork({ credits: [createCredit(), followed], feedRow }),
          createWork({ id: 2, credits: [] }),
        ],
      })
      .on('GET /v2/works/feed-grouped', { work: [createWork({ id: 3, primaryCategory: 'beauty' })] })
      .on('GET /v2/works/latest-grouped', { work: [createWork({ id: 4 })] });

  afterEach(() => {
    vi.useRealTimers();
  });

  test('says why each work is there', async () => {
    const { works, entries } = await fetchFollowingFeedWorks(createApi(), forAna);
    expect(works.map(({ slug }) => slug)).toEqual(['w1', 'w3', 'w4']);
    expect(entries).toEqual([
      { type: 'newWorkFromProfile', profile: followed.creditedProfile, editorialCount: 0, postCount: 3 },
      { type: 'trendingWorkFromCategory', categorySlug: 'beauty', editorialCount: 0, postCount: 0 },
      null,
    ]);
  });

  test('a visitor follows nobody; genres look back to yesterday a year ago', async () => {
    vi.useFakeTimers({ now: Date.UTC(2024, 2, 1, 15), toFake: ['Date'] });
    const apiClient = createApi();
    await fetchFollowingFeedWorks(apiClient, params);
    expect(apiClient.asked('GET /v2/works/following-grouped')).toEqual([]);
    const [trending, throwback] = apiClient.asked('GET /v2/works/feed-grouped');
    expect(trending).not.toHaveProperty('date');
    expect(throwback).toMatchObject({ contentCategorySlugs: 'for-you', date: String(Date.UTC(2023, 2, 1)) });
  });

  test('leaves out sensitive photos where it is told to', async () => {
    const apiClient = createApi();
    await fetchFollowingFeedWorks(apiClient, { ...forAna, excludeSensitiveContent: true });
    const asked = ['following', 'feed', 'latest'].flatMap((list) =>
      apiClient.asked(`GET /v2/works/${list}-grouped`),
    );
    expect(asked.map(({ excludeSensitiveContent }) => excludeSensitiveContent)).toEqual(
      Array(4).fill('true'),
    );
  });

  test('what another member was waiting for stays out of the next one’s feed', async () => {
    const late = createDelayedAnswer();
    const first = fetchFollowingFeedWorks(
      createApi().on('GET /v2/works/following-grouped', late.answer),
      forAna,
    );
    const apiClient = createApi();
    const forBo = { ...params, extraParams: { profileSlug: 'bo' } };
    const page = await fetchFollowingFeedWorks(apiClient, forBo);
    late.resolve({ work: [createWork({ id: 90 })] });
    await first;

    const next = await fetchFollowingFeedWorks(apiClient, { ...forBo, offset: 1 });
    expect([...page.works, ...next.works].map(({ slug }) => slug)).not.toContain('w90');
    expect((next.entries![0] as FollowingFeedEntry).type).toBe('trendingWorkFromCategory');
  });
});
