import { distinctBy } from '@/core/lists';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';
import type { Notification } from '@/features/notifications/notification';

export function getNotificationsFromStoreState(
  state: Pick<StoreState, 'notificationsByProfileSlug'>,
  profileSlug: string,
): readonly Notification[] | undefined {
  return getOwn(state.notificationsByProfileSlug, profileSlug);
}

interface NewNotifications {
  readonly prevState: Pick<StoreState, 'notificationsByProfileSlug' | 'profilesBySlug'>;
  readonly profileSlug: string;
  readonly newNotifications: readonly Notification[];
}

/** The list of a profile as it is now. Its senders are kept too; what is known of them already may say more. */
export function addNotificationsToStoreState({ prevState, profileSlug, newNotifications }: NewNotifications) {
  const notificationsByProfileSlug = copyKeyedRecord(prevState.notificationsByProfileSlug);
  notificationsByProfileSlug[profileSlug] = newNotifications;

  const profilesBySlug = copyKeyedRecord(prevState.profilesBySlug);
  for (const { fromProfile } of newNotifications) {
    if (!getOwn(profilesBySlug, fromProfile.slug)) profilesBySlug[fromProfile.slug] = fromProfile;
  }
  return { notificationsByProfileSlug, profilesBySlug };
}

interface NotificationPages {
  readonly prevData: readonly Notification[] | null;
  readonly nextData: readonly Notification[];
  readonly offset: number;
}

/** Lays a page into the list, newest first. */
export function mergeNotifications({ prevData, nextData, offset }: NotificationPages): Notification[] {
  if (nextData.length === 0 && offset === 0) return [];
  const held = prevData ?? [];
  return sortNewestFirst([...nextData, ...held.slice(0, offset), ...held.slice(offset + nextData.length)]);
}

/**
 * As many older notifications as are new leave the first page at its end. They are still in the list, between that page
 * and the next.
 */
export function mergeNotificationPages({
  pageSize,
  ...pages
}: NotificationPages & { readonly pageSize: number }): Notification[] {
  const merged = mergeNotifications(pages);
  const page = pages.nextData.filter(isFromService);
  if (!pages.prevData || page.length < pageSize) return merged;

  const oldestDate = Math.min(...page.map(getDate));
  const pushedOut = pages.prevData.filter((item) => isFromService(item) && getDate(item) < oldestDate);
  return sortNewestFirst([...merged, ...pushedOut]);
}

const isFromService = ({ id }: Notification): boolean => id > 0;
const getDate = ({ dateCreated }: Notification): number => dateCreated || 0;

function sortNewestFirst(notifications: readonly Notification[]): Notification[] {
  return distinctBy(notifications, ({ id }) => id).sort((a, b) => getDate(b) - getDate(a));
}
