import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/api/ApiError';
import type { Session } from '@/core/session/session';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { createWork } from '../../../test/works';
import { useToggleWorkLoved } from './useToggleWorkLoved';

const work = createWork({ id: 1, loveCount: 4 });

function renderToggle(session: Session = createSession()) {
  const apiClient = new PretendApi().on('POST /v2/works/w1/love', {}).on('POST /v2/works/w1/unlove', {});
  const store = createStore({ ...getEmptyStoreState(), worksBySlug: { w1: work } });
  const { result } = renderHook(useToggleWorkLoved, {
    wrapper: ({ children }: { readonly children: ReactNode }) => (
      <AppProviders apiClient={apiClient} session={session} store={store}>
        {children}
      </AppProviders>
    ),
  });
  const toggle = (collectionId?: string) => act(() => result.current({ work, collectionId }));
  /** Without waiting for the answer. */
  const press = () => act(async () => void result.current({ work }));
  return { apiClient, store, toggle, press, getStored: () => store.getState().worksBySlug!.w1! };
}

test('the stored work decides between a love and taking it back', async () => {
  const { apiClient, toggle, getStored } = renderToggle();
  await toggle('feed/popular/fashion,beauty');
  expect(getStored()).toMatchObject({ loved: true, loveCount: 5 });
  expect(apiClient.received('POST /v2/works/w1/love')).toEqual([
    {
      collectionType: 'globalFeed',
      collectionParams: { feedType: 'popular', categorySlugs: 'fashion,beauty' },
      primaryFeedCategorySlug: 'fashion',
    },
  ]);

  await toggle();
  expect(getStored()).toMatchObject({ loved: false, loveCount: 4 });
  expect(apiClient.received('POST /v2/works/w1/unlove')).toEqual([{}]);
});

test('a love that fails stays on screen', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const { apiClient, toggle, getStored } = renderToggle();
  apiClient.on('POST /v2/works/w1/love', new Error('offline'));
  await toggle();
  expect(getStored().loved).toBe(true);
  expect(log).toHaveBeenCalledWith('Love failed', expect.any(Error));
});

test('who takes a love back while it is still on its way has loved nothing in the end', async () => {
  const slow = createDelayedAnswer();
  const { apiClient, press, getStored } = renderToggle();
  apiClient.on('POST /v2/works/w1/love', slow.answer);
  await press();
  await press();
  expect(getStored()).toMatchObject({ loved: false, loveCount: 4 });
  expect(apiClient.received('POST /v2/works/w1/unlove')).toEqual([]);

  await act(async () => slow.resolve({}));
  expect(apiClient.received('POST /v2/works/w1/unlove')).toEqual([{}]);
  expect(getStored()).toMatchObject({ loved: false, loveCount: 4 });
});

test('a love given without a network arrives later, and outlives older answers', async () => {
  vi.useFakeTimers();
  const { apiClient, store, toggle, getStored } = renderToggle();
  const bringOldHeart = () => store.setState({ worksBySlug: { w1: work } });
  apiClient.on('POST /v2/works/w1/love', new ApiError(undefined, undefined, { url: '' }));
  await toggle();
  bringOldHeart();
  expect(getStored()).toMatchObject({ loved: true, loveCount: 5 });

  apiClient.on('POST /v2/works/w1/love', {});
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(apiClient.received('POST /v2/works/w1/love')).toHaveLength(2);
  bringOldHeart();
  expect(getStored()).toMatchObject({ loved: true, loveCount: 5 });

  await act(() => vi.advanceTimersByTimeAsync(60_000));
  bringOldHeart(); // taken back on another device
  expect(getStored().loved).toBe(work.loved);
  vi.useRealTimers();
});

test('the next member has hearts of their own', async () => {
  const { store, toggle, getStored } = renderToggle();
  await toggle();
  store.clear();
  store.setState({ worksBySlug: { w1: work } });
  expect(getStored()).toEqual(work);
});

test('organisations love nothing', async () => {
  const { apiClient, toggle, getStored } = renderToggle(createSession({ profileType: 'organization' }));
  await toggle();
  expect(getStored()).toBe(work);
  expect(apiClient.requests).toEqual([]);
});
