import { act, renderHook } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { Message } from '@/domain/messages/conversation';
import type { Attachment } from '@/ui/media/attachments';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useConversationChat } from './useConversationChat';

const kai = { ...ana, id: 8, slug: 'kai', fullName: 'Kai Moreau' };
const contract = { uuid: 'contract', extension: 'pdf', originalFileName: 'Contract.pdf' };

test.each([
  { arrived: 'contract', rows: [{ id: 9 }] }, // only the answer to it was lost
  { arrived: 'moods', rows: [{ attachmentUploads: [contract] }, { id: 9 }] }, // sent by a colleague
])('a file without an answer stays in sight until it has arrived: $arrived', async ({ arrived, rows }) => {
  const lost = new ApiError(undefined, undefined, { url: '' });
  const apiClient = new PretendApi().on('POST /v2/profiles/kai/message', lost);
  const { result, rerender } = renderHook(
    (data: readonly Message[]) =>
      useConversationChat({
        profile: ana,
        otherProfile: kai,
        profileDetail: null,
        conversation: { id: 5, participants: [], dateStarted: 1000 },
        messages: { req: { data }, refresh: async () => {} },
        refreshRights: async () => {},
      } as unknown as Parameters<typeof useConversationChat>[0]),
    {
      wrapper: ({ children }) => (
        <AppProviders apiClient={apiClient} session={createSession()}>
          {children}
        </AppProviders>
      ),
      initialProps: [] as readonly Message[],
    },
  );
  await act(async () => result.current.sendMessage('', [contract]));

  const attachments = [{ id: 3, uuid: arrived } as Attachment];
  rerender([{ id: 9, body: '', profileId: ana.id, dateCreated: 2000, attachments }]);
  await act(async () => {});
  expect(result.current.shown).toMatchObject(rows);
  expect(result.current.shown).toHaveLength(rows.length);
});
