import { createListeners } from '@/core/createListeners';
import { reportError } from '@/core/tracking/reportError';
import type { ForegroundAnswer, PushContent, PushMessage } from '@/platform/push.types';

/** A notification, however it came: by push or through the realtime channel. */
export type NotificationMessage = PushMessage;

/** Exactly `false` keeps the notification from the member. */
type InAppNotificationFilter = (notification: NotificationMessage) => unknown;

let filters: readonly { readonly run: InAppNotificationFilter }[] = [];

/**
 * Lets a view see every notification that arrives while the app is open, and keep it from being shown. It runs while
 * the notification is decided on: what it wants to do about it must wait for the next turn.
 */
export function registerInAppNotificationFilter(filter: InAppNotificationFilter): () => void {
  const own = { run: filter };
  filters = [...filters, own];
  return () => {
    filters = filters.filter((other) => other !== own);
  };
}

/** Shows a notification to every filter; false when one of them vetoed it. */
export function passesInAppNotificationFilters(notification: NotificationMessage): boolean {
  const answers = filters.map(({ run }) => {
    try {
      return run(notification);
    } catch (error) {
      reportError(error); // a broken filter must not silence the others
      return undefined;
    }
  });
  return !answers.includes(false);
}

const withdrawals = createListeners<[isMeant: (content: PushContent) => boolean]>();

/** Takes back the notices about what the member has come to see, also those that waited for a quiet screen to end. */
export const withdrawInAppNotifications = withdrawals.tell;
export const subscribeToWithdrawals = withdrawals.subscribe;

/** The system shows nothing while the app is open: the member sees what the realtime channel brings. */
export async function handleInAppNotification(notification: NotificationMessage): Promise<ForegroundAnswer> {
  const isWanted = passesInAppNotificationFilters(notification);
  return {
    shouldShowAlert: false,
    shouldPlaySound: false,
    shouldSetBadge: isWanted && typeof notification.request.content.badge === 'number',
  };
}
