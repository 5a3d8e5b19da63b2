import { act, renderHook, waitFor } from '@testing-library/react';

import { reportOpening } from '@/core/push/reconnect';

import { AppProviders } from '../../../../test/AppProviders';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { reportSentMessage } from '../outbox/sentMessages';
import { useConversationListFetcher } from './useConversationListFetcher';

vi.mock('@/core/push/realtime', () => ({ subscribeToInAppNotifications: () => () => {} }));

const CONVERSATIONS = 'GET /v2/profiles/ana/conversations';
const talk = (id: number, messageId: number) => ({
  id,
  latestMessage: { id: messageId, dateCreated: messageId },
});

const show = (apiClient: PretendApi) =>
  renderHook(() => useConversationListFetcher({ slug: 'ana', viewerId: 7 }), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });

test.each([
  { when: 'after its writer went back to the list', hear: reportSentMessage },
  { when: 'before the app listens for news', hear: () => reportOpening(false) },
])('a message that arrives $when moves its conversation to the top', async ({ hear }) => {
  const apiClient = new PretendApi().on(CONVERSATIONS, { conversation: [talk(1, 20), talk(2, 10)] });
  const { result } = show(apiClient);
  const getIds = () => result.current.req.data?.map(({ id }) => id);
  await waitFor(() => expect(getIds()).toEqual([1, 2]));

  apiClient.on(CONVERSATIONS, { conversation: [talk(2, 30), talk(1, 20)] });
  act(hear);
  await waitFor(() => expect(getIds()).toEqual([2, 1]));
});

test('after a refresh older conversations go on where they ended, unless some are missing before', async () => {
  const stored = Array.from({ length: 100 }, (_, index) => talk(100 - index, 100 - index));
  const apiClient = new PretendApi().on(CONVERSATIONS, async () => {
    const { beforeMessageId = '1000' } = apiClient.asked(CONVERSATIONS).at(-1)!;
    return { conversation: stored.filter(({ id }) => id < Number(beforeMessageId)).slice(0, 20) };
  });
  const { result } = show(apiClient);
  const countAfter = async (load: () => unknown) => {
    await act(async () => void load());
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    return result.current.req.data?.length;
  };
  expect(await countAfter(() => {})).toBe(20);
  expect(await countAfter(() => result.current.fetchMore())).toBe(40);
  expect(await countAfter(() => result.current.fetchMore())).toBe(60);
  stored.unshift(talk(101, 101));
  expect(await countAfter(() => result.current.refresh())).toBe(61);
  expect(await countAfter(() => result.current.fetchMore())).toBe(81);
  expect(apiClient.asked(CONVERSATIONS)).toHaveLength(5); // whoever gets much news would never reach the end

  stored.unshift(...Array.from({ length: 25 }, (_, index) => talk(126 - index, 126 - index)));
  expect(await countAfter(() => result.current.refresh())).toBe(101);
  expect(await countAfter(() => result.current.fetchMore())).toBe(106);
  expect(await countAfter(() => result.current.fetchMore())).toBe(120);
});
