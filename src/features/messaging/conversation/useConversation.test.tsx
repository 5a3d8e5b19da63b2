import { renderHook, waitFor } from '@testing-library/react';

import { setProfileBlocked } from '@/features/safety/block/blockApi';
import { NotificationContext, type NotificationContextValue } from '@/member/news/NotificationProvider';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useConversation } from './useConversation';

test('a chat closes and opens with a block that is made and ended beside it', async () => {
  const kai = { ...ana, id: 8, slug: 'kai' };
  const tell = (blockStatus: string | null) => ({
    conversation: [{ id: 5, participants: [{ profile: ana }, { profile: { ...kai, blockStatus } }] }],
  });
  const CONVERSATION = 'GET /v2/profiles/ana/conversations/5';
  const apiClient = new PretendApi()
    .on(CONVERSATION, tell(null))
    .on('POST /v2/profiles/ana/blocked-profiles/kai', {})
    .on('DELETE /v2/profiles/ana/blocked-profiles/kai', {});
  const { result } = renderHook(
    () => useConversation({ profile: ana, conversationId: 5, otherSlug: 'kai', hasMessages: false }),
    {
      wrapper: ({ children }) => (
        <AppProviders apiClient={apiClient} session={createSession()}>
          <NotificationContext value={{ infoBySlug: {} } as unknown as NotificationContextValue}>
            {children}
          </NotificationContext>
        </AppProviders>
      ),
    },
  );
  const getStatus = () => result.current.req.data?.participants[1]!.profile.blockStatus;
  await waitFor(() => expect(getStatus()).toBeNull());

  for (const isBlocked of [true, false]) {
    const status = isBlocked ? 'blockedByViewer' : null;
    apiClient.on(CONVERSATION, tell(status));
    await setProfileBlocked(apiClient, { blockerSlug: 'ana', profileSlug: 'kai', isBlocked });
    await waitFor(() => expect(getStatus()).toBe(status));
  }
});
