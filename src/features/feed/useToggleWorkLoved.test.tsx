import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { ApiError } from '@/core/api/ApiError';
import type { Session } from '@/core/session/session';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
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
  return { apiClient, toggle, getStored: () => store.getState().worksBySlug!.w1! };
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

test('a love given without a network arrives later, unless the member thinks better of it', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const { apiClient, toggle } = renderToggle();
  const count = () => apiClient.received('POST /v2/works/w1/love').length;
  const offline = new ApiError(undefined, undefined, { url: '' });

  apiClient.on('POST /v2/works/w1/love', offline);
  await toggle();
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(count()).toBe(2);
  apiClient.on('POST /v2/works/w1/love', {});
  await act(() => vi.advanceTimersByTimeAsync(600_000));
  expect(count()).toBe(3);

  await toggle();
  apiClient.on('POST /v2/works/w1/love', offline);
  await toggle();
  await toggle();
  await act(() => vi.advanceTimersByTimeAsync(600_000));
  expect(count()).toBe(4);
  vi.useRealTimers();
});

test('organisations love nothing', async () => {
  const { apiClient, toggle, getStored } = renderToggle(createSession({ profileType: 'organization' }));
  await toggle();
  expect(getStored()).toBe(work);
  expect(apiClient.requests).toEqual([]);
});
