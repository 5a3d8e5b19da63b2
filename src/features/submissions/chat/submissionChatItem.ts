import type { Profile } from '@/domain/profile/profile';
import type { SubmissionActivity, SubmissionMessage } from '@/domain/submissions/submission';
import { createTempId } from '@/features/messaging/outbox/createOutbox';

export type DynamicItemType =
  | 'submissionCard'
  | 'safetyNotice'
  | 'upsell'
  | 'timeline'
  | 'recommendedActions'
  | 'rejectionInfo'
  | 'tearSheets';

/** Something that the app itself puts among the messages. */
export interface DynamicActivityItem {
  readonly id: number;
  readonly type: 'dynamic';
  readonly dateCreated: number;
  readonly profile: null;
  readonly data: { readonly type: DynamicItemType };
}

interface SendingState {
  /** Why a message could not be sent; null while it is tried again. */
  readonly sendError?: Error | null;
}

/** What the service has, or what it is about to get, with an id below 0. */
export type SubmissionActivityItem = SubmissionActivity & SendingState;

export type SubmissionChatItem = SubmissionActivityItem | DynamicActivityItem;

/** `writer`: who writes it, where the sender is an organisation. */
export function createTempMessageItem(sender: Profile, body: string, writer = sender): SubmissionMessage {
  const sent = { id: createTempId(), dateCreated: Date.now() };
  return {
    ...sent,
    type: 'add_message',
    message: body,
    profile: writer,
    data: { ...sent, body, internal: false, sender, createdBy: writer },
  };
}

/** Whether two messages say the same in the same name. */
export function isSameMessage(item: SubmissionActivity, other: SubmissionActivity): boolean {
  return (
    item.type === 'add_message' &&
    other.type === 'add_message' &&
    item.message === other.message &&
    item.data?.sender?.id === other.data?.sender?.id
  );
}
