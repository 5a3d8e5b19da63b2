import type { Profile } from '@/domain/profile/profile';

import type { NotificationGroup } from '../list/groupNotifications';
import type { Notification } from '../notification';

/** What a push or the realtime channel brings: a notification's fields, as far as they fit into one. */
export interface NotificationNews extends Partial<Omit<Notification, 'notificationType' | 'fromProfile'>> {
  readonly notificationType: string;
  readonly toProfileId: number;
  readonly fromProfile: Profile;
  readonly path?: unknown;
  readonly submissionId?: unknown;
}

export type NotificationCardData =
  | { readonly type: 'group'; readonly group: NotificationGroup }
  | { readonly type: 'notification'; readonly notification: Notification }
  | {
      readonly type: 'notificationPushData';
      readonly notification: NotificationNews;
      /** What the system would say in a notice of its own. */
      readonly body?: string | null;
    };

/** What a card is about, however it came. */
export interface CardSubject {
  readonly notification: Notification | NotificationNews;
  /** Only news on its way in has them. */
  readonly path: unknown;
  readonly submissionId: number | string | null;
  readonly body: string | null;
  readonly isNews: boolean;
  readonly senders: readonly Profile[];
  readonly toProfile: Profile;
  readonly viewer: Profile;
  /** Whether the viewer follows the sender, and the business that it is about. */
  readonly isSenderFollowed: boolean;
  readonly isRelatedFollowed: boolean;
}

type Card = Pick<CardSubject, 'toProfile' | 'viewer' | 'isSenderFollowed' | 'isRelatedFollowed'>;

export function getCardSubject(data: NotificationCardData, card: Card): CardSubject {
  if (data.type === 'notificationPushData') {
    const { notification, body = null } = data;
    const { path, submissionId } = notification;
    const hasSubmission = typeof submissionId === 'number' || typeof submissionId === 'string';
    return {
      ...card,
      notification,
      path,
      submissionId: (hasSubmission && submissionId) || null,
      body,
      isNews: true,
      senders: [notification.fromProfile],
    };
  }
  const group = data.type === 'group' ? data.group : ([data.notification] as const);
  const [notification] = group;
  const isSharedLove = notification.notificationType === 'love' && group.length > 1;
  const senders = isSharedLove ? group.map(({ fromProfile }) => fromProfile) : [notification.fromProfile];
  return { ...card, notification, path: null, submissionId: null, body: null, isNews: false, senders };
}

export const isForViewer = ({ toProfile, viewer }: CardSubject): boolean => toProfile.id === viewer.id;

/** The business that a "new_business" notification tells of. */
export function getRelatedProfileId({
  contentType,
  contentData,
}: Pick<Notification, 'contentType' | 'contentData'>): number | null {
  return contentType === 'profile' && typeof contentData?.id === 'number' ? contentData.id : null;
}
