import { act, renderHook } from '@testing-library/react';

import { range } from '@/core/lists';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { AppProviders } from '../../../test/AppProviders';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { useFetchNotifications } from './useFetchNotifications';

const focus = vi.hoisted(() => ({ isFocused: true }));
vi.mock('@/navigation/focus', () => ({ useIsFocused: () => focus.isFocused }));

const PATH = 'GET /v2/profiles/ana/notifications';

/** Ana's notifications; the service knows those of `ids`, the highest being the newest. */
function openNews(ids: number[]) {
  const news = { ids, broadcasts: [{ id: 6, title: 'Hello', dateActivated: 75.5 }] };
  const apiClient = new PretendApi();
  apiClient
    .on(PATH, async () => {
      const { offset, limit } = apiClient.asked(PATH).at(-1)!;
      const page = news.ids.slice(Number(offset), Number(offset) + Number(limit));
      return { notification: page.map((id) => ({ id, dateCreated: id, fromProfile: ana })) };
    })
    .on('GET /v2/broadcast-messages-active-without-notifications', async () => ({
      broadcastMessage: news.broadcasts,
    }));
  const store = createStore(getEmptyStoreState());
  const show = () => {
    const view = renderHook(
      (refreshKey: number | null) => useFetchNotifications({ profileSlug: 'ana', refreshKey }),
      {
        initialProps: null,
        wrapper: ({ children }) => (
          <AppProviders apiClient={apiClient} session={createSession()} store={store}>
            {children}
          </AppProviders>
        ),
      },
    );
    return { ...view, getIds: () => view.result.current.req.data?.map(({ id }) => id) };
  };
  const getOffsets = () => apiClient.asked(PATH).map(({ offset }) => Number(offset));
  return { news, show, getOffsets };
}

const down = (from: number, to: number) => range(from - to + 1).map((index) => from - index);

test('news at the top lose nothing between the first page and the next, and what is gone leaves', async () => {
  const { news, show, getOffsets } = openNews(down(100, 1));
  const { result, rerender, getIds, unmount } = show();
  await act(async () => {});
  expect(getIds()).toEqual([...down(100, 76), -6, ...down(75, 51)]);
  await act(async () => result.current.fetchMore());
  expect(getIds()).toEqual([...down(100, 76), -6, ...down(75, 1)]);

  focus.isFocused = false;
  rerender(null);
  news.ids = [103, 102, 101, ...down(100, 1).filter((id) => id !== 98)];
  news.broadcasts = [];
  focus.isFocused = true;
  rerender(null);
  await act(async () => {});
  expect(getIds()).toEqual([...down(103, 99), ...down(97, 3)]);
  await act(async () => result.current.fetchMore());
  expect(getIds()).toEqual(news.ids);
  expect(getOffsets()).toEqual([0, 50, 0, 50, 100]);

  unmount();
  expect(show().getIds()).toEqual(news.ids);
});
