import { act, renderHook, waitFor } from '@testing-library/react';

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

test('a message that arrives after its writer went back to the list moves its conversation to the top', async () => {
  const apiClient = new PretendApi().on(CONVERSATIONS, { conversation: [talk(1, 20), talk(2, 10)] });
  const { result } = renderHook(() => useConversationListFetcher({ slug: 'ana', viewerId: 7 }), {
    wrapper: ({ children }) => (
      <AppProviders apiClient={apiClient} session={createSession()}>
        {children}
      </AppProviders>
    ),
  });
  const getIds = () => result.current.req.data?.map(({ id }) => id);
  await waitFor(() => expect(getIds()).toEqual([1, 2]));

  apiClient.on(CONVERSATIONS, { conversation: [talk(2, 30), talk(1, 20)] });
  act(reportSentMessage);
  await waitFor(() => expect(getIds()).toEqual([2, 1]));
});
