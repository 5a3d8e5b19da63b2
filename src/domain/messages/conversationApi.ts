import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { config } from '@/core/settings/config';
import type { ConversationDetailParams } from '@/features/messaging/conversation/conversationParams';

import type { AttachmentUpload } from './attachmentUploads';
import type { Conversation, Message } from './conversation';

/** Names a conversation for its changes. */
export const getConversationThing = (conversationId: number | null) => `conversation/${conversationId}`;

/** Opens the conversation of two profiles, or starts it. */
export async function fetchConversationBySlug(
  apiClient: ApiClient,
  { slug, otherSlug }: { readonly slug: string; readonly otherSlug: string },
): Promise<Conversation> {
  const path = apiPath`/v2/profiles/${slug}/conversations/by-slug/${otherSlug}`;
  const conversation = extractRecord<Conversation>(await apiClient.post(path), 'conversation');
  if (!conversation) throw new InvariantError('Missing conversation');
  return conversation;
}

interface ConversationAddress {
  /** In whose name the member reads and writes. */
  readonly slug: string;
  readonly conversationId: number;
}

export function fetchConversation(
  apiClient: ApiClient,
  { slug, conversationId }: ConversationAddress,
): Promise<Conversation> {
  const path = apiPath`/v2/profiles/${slug}/conversations/${conversationId}`;
  return apiClient.getRequiredRecord(path, 'conversation');
}

export function markConversationSeen(
  apiClient: ApiClient,
  { slug, conversationId }: ConversationAddress,
): Promise<unknown> {
  return apiClient.post(apiPath`/v2/profiles/${slug}/conversations/${conversationId}/mark-seen`);
}

/** A page of messages, the newest first, and what they are about. */
export async function fetchMessages(
  apiClient: ApiClient,
  {
    slug,
    conversationId,
    ...page
  }: ConversationAddress & { readonly limit: number; readonly beforeId?: number },
): Promise<{ readonly data: Message[]; readonly metadata: unknown }> {
  const path = apiPath`/v2/profiles/${slug}/conversations/${conversationId}/messages`;
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Message>(path, 'message', page);
  // Files may come without a word.
  return { data: records.map((message) => ({ ...message, body: message.body ?? '' })), metadata: context };
}

interface SentMessage extends Pick<ConversationDetailParams, 'relatedContentType' | 'relatedContentId'> {
  readonly senderSlug: string;
  readonly body: string;
  readonly conversationId: number;
  readonly attachmentUploads: readonly AttachmentUpload[];
}

export function sendMessage(
  apiClient: ApiClient,
  { recipientSlug, ...message }: SentMessage & { readonly recipientSlug: string },
): Promise<unknown> {
  return apiClient.post(apiPath`/v2/profiles/${recipientSlug}/message`, { ...message });
}

/** Null for a file that is only on the device. */
export function getMessageAttachmentDownloadUrl(messageId: number, attachmentId: number): string | null {
  if (attachmentId <= 0) return null;
  return `${config.apiUrl}/api/v2/messages/${messageId}/attachments/${attachmentId}?download=true`;
}
