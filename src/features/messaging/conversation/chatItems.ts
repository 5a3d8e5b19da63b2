import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import type { Message } from '@/domain/messages/conversation';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';

export interface ChatJobActivity extends ChangeLogEntryProps {
  /** What was paid before. */
  readonly prevPaymentInfo: JobPaymentInfo | null;
}

export type ChatItem = {
  /** Messages keep their own, which are far below the others. */
  readonly id: number;
  readonly dateCreated: number;
} & (
  | { readonly type: 'message'; readonly message: Message }
  | { readonly type: 'jobActivity'; readonly activity: ChatJobActivity }
  | { readonly type: 'jobStatus' }
  | { readonly type: 'safetyNotice' }
);

const SAFETY_NOTICE_ID = 10_000_000_000;
const JOB_STATUS_ID = SAFETY_NOTICE_ID + 1;
const FIRST_ACTIVITY_ID = SAFETY_NOTICE_ID + 2;

const messageItems = new WeakMap<Message, ChatItem>();

/** A message that did not change keeps its item, and its row is not drawn again. */
function getMessageItem(message: Message): ChatItem {
  const { id, dateCreated } = message;
  const item = messageItems.get(message) ?? { id, dateCreated, type: 'message', message };
  messageItems.set(message, item);
  return item;
}

/** All that a chat shows, the newest first: messages, what happened to the job, and a word on safety at its start. */
export function createChatItems(
  messages: readonly Message[],
  activity: readonly ChangeLogEntryProps[] = [],
): ChatItem[] {
  const items = [...messages.map(getMessageItem), ...createActivityItems(activity)];
  if (items.length === 0) return [];
  const dateCreated = Math.min(...items.map((item) => item.dateCreated)) - 1;
  items.push({ id: SAFETY_NOTICE_ID, dateCreated, type: 'safetyNotice' });
  return items.sort((a, b) => b.dateCreated - a.dateCreated);
}

function createActivityItems(activity: readonly ChangeLogEntryProps[]): ChatItem[] {
  const [latest] = activity;
  if (!latest) return [];
  const items = activity.map((entry, index): ChatItem => {
    const earlier = activity.slice(index + 1).find(({ paymentInfo }) => paymentInfo);
    return {
      // Counted from the oldest on, so that each keeps its own when more happens.
      id: FIRST_ACTIVITY_ID + activity.length - index,
      dateCreated: entry.date,
      type: 'jobActivity',
      activity: { ...entry, prevPaymentInfo: earlier?.paymentInfo ?? null },
    };
  });
  return [...items, { id: JOB_STATUS_ID, dateCreated: latest.date + 1, type: 'jobStatus' }];
}
