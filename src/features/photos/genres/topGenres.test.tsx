import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { useContentCategoriesFollowed } from './useContentCategoriesFollowed';
import { useTopApprovedGenresFetcher } from './useTopApprovedGenresFetcher';
import { useTopContentCategoriesFetcher } from './useTopContentCategoriesFetcher';

const TOP = 'GET /v2/works/content-categories/top';

const count = (slug: string, postsPerMonth: number, followed = false) => ({
  contentCategory: { slug, followed },
  trendingWorkCount: postsPerMonth * 2,
});
const top = {
  contentCategoryContentCountsDetail: [
    count('global-feed', 900),
    count('fashion', 300),
    count('glamour', 40),
    count('street', 2, true),
    count('swimwear', 3),
  ],
};

function createApp(apiClient = new PretendApi().on(TOP, top)) {
  const store = createStore(getEmptyStoreState());
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppProviders apiClient={apiClient} session={createSession()} store={store}>
      {children}
    </AppProviders>
  );
  const show = async <Result,>(useView: () => Result) => {
    const view = renderHook(useView, { wrapper });
    await act(async () => {});
    return view.result;
  };
  return { apiClient, store, show };
}

test('every approved genre is listed, the revealing ones with a quarter of their posts', async () => {
  const genres = await createApp().show(() => useTopApprovedGenresFetcher());
  expect(genres.current.req.data).toHaveLength(28);
  expect(
    genres.current.req.data!.slice(0, 5).map(({ slug, postsPerMonth }) => [slug, postsPerMonth]),
  ).toEqual([
    ['fashion', 300],
    ['glamour', 10],
    ['street', 2],
    ['swimwear', 0.75],
    ['ai', null],
  ]);
});

test('followed genres may come first; visitors get the plain list without a request', async () => {
  const { apiClient, show } = createApp();
  const plain = await show(() => useTopApprovedGenresFetcher({ skipTopFetch: true }));
  expect(plain.current.req.data!.map(({ slug }) => slug).slice(0, 2)).toEqual(['ai', 'artistic-nude']);
  expect(apiClient.requests).toEqual([]);

  const boosted = await show(() => useTopContentCategoriesFetcher({ boostFollowed: true }));
  expect(boosted.current.req.data!.map(({ slug }) => slug)).toEqual([
    'street',
    'fashion',
    'glamour',
    'swimwear',
  ]);
});

test('one request serves all views until the member follows a genre', async () => {
  const { apiClient, show } = createApp();
  apiClient.on('POST /v2/content-categories/fashion/follow', {});
  const first = await show(() => useTopContentCategoriesFetcher());
  const { current: followed } = await show(() => useContentCategoriesFollowed({ slug: 'fashion' }));
  await show(() => useTopApprovedGenresFetcher());
  expect(apiClient.received(TOP)).toHaveLength(1);

  await act(async () => followed.follow('fashion'));
  await act(async () => first.current.refresh());
  expect(apiClient.received(TOP)).toHaveLength(2);
  // The service had not heard of the follow when it answered.
  expect(first.current.req.data!.find(({ slug }) => slug === 'fashion')).toMatchObject({ followed: true });
});

test('a failure is told, and a refresh mends it', async () => {
  const { apiClient, store, show } = createApp(new PretendApi().on(TOP, new Error('offline')));
  const genres = await show(() => useTopApprovedGenresFetcher());
  expect(genres.current.req).toMatchObject({ data: null, error: new Error('offline') });
  expect(store.getState()).toEqual({});

  apiClient.on(TOP, top);
  await act(async () => genres.current.refresh());
  expect(genres.current.req).toMatchObject({ error: null, loading: false });
});

test('two genres follow at once, and stay followed when one request fails', async () => {
  const slow = createDelayedAnswer();
  const { apiClient, store, show } = createApp();
  apiClient
    .on('POST /v2/content-categories/men/follow', slow.answer)
    .on('POST /v2/content-categories/food/follow', {});
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const categories = [{ slug: 'men', followed: false }, { slug: 'food' }, { slug: 'constructor' }];
  const genres = await show(() => useContentCategoriesFollowed(categories));
  expect({ ...genres.current.followedSet }).toEqual({ men: false, food: null, constructor: null });

  act(() => genres.current.follow(['men', 'food']));
  expect({ ...genres.current.followedSet }).toMatchObject({ men: true, food: true });
  await act(async () => slow.reject(new Error('offline')));
  expect(store.getState().contentCategoriesFollowedSet).toEqual({ men: true, food: true });
  expect(warn).toHaveBeenCalledOnce();
});
