import { readWebPath } from '@/navigation/paths/readWebPath';
import type { PushContent } from '@/platform/push.types';

import { useNewsWatcher } from './useNewsWatcher';

interface ConversationNotificationWatcher {
  readonly conversationId: number | null;
  /** For lists, which any news may change. */
  readonly matchAnyConversation: boolean;
  /** The member sees the message itself. */
  readonly hideNotification: boolean;
  readonly onReceived: () => void;
}

/** Tells of messages that arrive while the screen is in front. */
export function useConversationNotificationWatcher({
  conversationId,
  matchAnyConversation,
  ...watcher
}: ConversationNotificationWatcher) {
  useNewsWatcher({
    ...watcher,
    isMeant: (content) => matchAnyConversation || isNotificationForConversation(content, conversationId),
  });
}

/** A message whose conversation is not named may belong to any. */
export function isNotificationForConversation(
  { data }: Pick<PushContent, 'data'>,
  conversationId: number | null,
): boolean {
  const path = data?.path;
  if (typeof path !== 'string' || !path.includes('/messages')) return false;
  const id = parseInt(readWebPath(path)?.searchParams.get('conversationId') ?? '', 10);
  return !id || id === conversationId;
}
