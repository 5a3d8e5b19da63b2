import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { ApiResponse } from '@/core/api/apiRecords';
import { makeOnce } from '@/core/requests/makeOnce';
import type { Profile } from '@/domain/profile/profile';

import { fetchConversationBySlug } from './conversationApi';

interface ProfileMessage {
  /** The recipient's. */
  readonly slug: string;
  readonly body: string;
}

/** Sends a message into the conversation between the member and a profile. */
export function sendProfileMessage(
  apiClient: ApiClient,
  { slug, body }: ProfileMessage,
): Promise<ApiResponse> {
  return apiClient.post(apiPath`/v2/profiles/${slug}/message`, { body });
}

/** The same for who may press again: a message whose answer got lost may have arrived. */
export async function sendProfileMessageOnce(
  apiClient: ApiClient,
  { from, ...message }: ProfileMessage & { readonly from: Pick<Profile, 'id' | 'slug'> },
): Promise<void> {
  const { slug, body } = message;
  await makeOnce<unknown>(`message/${slug}/${body}`, {
    before: null,
    async find() {
      const address = { slug: from.slug, otherSlug: slug };
      const { latestMessage } = await fetchConversationBySlug(apiClient, address);
      return latestMessage?.profileId === from.id && latestMessage.body === body.trim();
    },
    make: () => sendProfileMessage(apiClient, message),
  });
}
