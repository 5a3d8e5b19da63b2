import { act, renderHook, waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { defaultGetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

import { AppProviders } from '../../../test/AppProviders';
import { createSession } from '../../../test/members';
import { createCall } from '../../../test/orgs';
import { PretendApi } from '../../../test/PretendApi';
import { type CallForWorkListOptions, useCallForWorkListFetcher } from './useCallForWorkListFetcher';

const path = '/v2/submission-categories/sponsored';
const calls = [createCall({ id: 1 }), createCall({ id: 2 })];

function createApp() {
  const apiClient = new PretendApi().on(`GET ${path}`, () => ({
    submissionCategory: calls.map((call) => ({ ...call })),
  }));
  const store = createStore({});
  const show = async (options: Partial<CallForWorkListOptions> = {}) => {
    const { result } = renderHook(
      () => useCallForWorkListFetcher({ collectionId: 'list', owner: null, path, ...options }),
      {
        wrapper: ({ children }) => (
          <AppProviders apiClient={apiClient} session={createSession()} store={store}>
            {children}
          </AppProviders>
        ),
      },
    );
    await waitFor(() => expect(result.current.req).toMatchObject({ loading: false }));
    await act(() => new Promise((resolve) => setTimeout(resolve, 1))); // the store hears of it a turn later
    return result;
  };
  return { apiClient, show, asked: () => apiClient.asked(`GET ${path}`) };
}

test('filters that are set travel under the names of the service', async () => {
  const { show, asked } = createApp();
  const filters = {
    ...defaultGetPublishedFilters,
    refreshKey: '5',
    sort: 'closeDate',
    proOnly: true,
  } as const;
  await show({ filters, params: { limit: 30 } });
  expect(asked()).toEqual([{ limit: '30', refreshKey: '5', sortType: 'closeDate', proPlusOnly: 'true' }]);
});

test.each([
  { refreshKey: 'a', next: 'a', requests: 1 },
  { refreshKey: 'a', next: 'b', requests: 2 },
  { refreshKey: null, next: null, requests: 2 },
])('a list stored for $refreshKey and shown again for $next takes $requests requests', async (given) => {
  const { show, asked } = createApp();
  const before = await show({ refreshKey: given.refreshKey });
  const after = await show({ refreshKey: given.next });
  expect(asked()).toHaveLength(given.requests);
  // Their cards stay as they are.
  expect(after.current.req.data?.[0]).toBe(before.current.req.data?.[0]);
});

test('the list has one page', async () => {
  const { show, asked } = createApp();
  const list = await show({ params: { limit: 2 } });
  await act(async () => list.current.fetchMore());
  expect(list.current).toMatchObject({ complete: true, req: { data: calls } });
  expect(asked()).toHaveLength(1);
});
