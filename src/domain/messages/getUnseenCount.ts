import { InvariantError } from '@/core/errors';
import type { UnseenCounts } from '@/member/news/notificationCounts';

export type InboxTab = 'notifications' | 'messages' | 'submissions';

const COUNTS = {
  notifications: 'unseenNotificationCount',
  messages: 'unseenConversationCount',
  submissions: 'unseenSubmissionCount',
} as const;

/** What a profile has not seen yet in a tab of its inbox; null counts all tabs. */
export function getUnseenCount(
  counts: Partial<UnseenCounts> | null | undefined,
  tab: InboxTab | null,
): number {
  if (tab === null) {
    return Object.values(COUNTS).reduce((sum, name) => sum + (counts?.[name] ?? 0), 0);
  }
  if (!Object.hasOwn(COUNTS, tab)) throw new InvariantError(`Unrecognized inbox tab: ${String(tab)}`);
  return counts?.[COUNTS[tab]] ?? 0;
}
