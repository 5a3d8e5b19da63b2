import isDeepEqual from 'fast-deep-equal';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { isLoggedIn } from '@/core/session/session';
import { useSessionRef } from '@/core/session/SessionProvider';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import type { ListedRecords, RefreshKey } from '@/core/store/storedLists';
import type { Notification } from '@/features/notifications/notification';
import type { PaginatedFetcherResult } from '@/ui/lists/usePaginatedFetcher';
import { useStoredList } from '@/ui/lists/useStoredList';

import { fetchActiveBroadcastPsuedoNotifications } from './broadcastApi';

const notificationRecords: ListedRecords<Notification> = {
  kind: 'notification for id',
  slugOf: ({ id }) => String(id),
  thingsOf: () => [],
  entryOf: (notification) => notification,
  read: (_state, _id, notification) => notification as Notification,
  write(state, notifications) {
    const senders = notifications.map(({ fromProfile }) => fromProfile);
    return updateProfilesBySlugStoreState(state, senders, 'older');
  },
  mergeMetadata: (before, latest) => (isDeepEqual(before, latest) ? before : latest),
};

interface NotificationPageRequest {
  readonly profileSlug: string;
  readonly offset: number;
  readonly limit: number;
}

export function fetchNotifications(
  apiClient: ApiClient,
  { profileSlug, offset, limit }: NotificationPageRequest,
): Promise<Notification[]> {
  const path = apiPath`/v2/profiles/${profileSlug}/notifications`;
  return apiClient.getRequiredRecords(path, 'notification', { offset, limit, includeMessages: false });
}

interface FetchNotificationsOptions {
  readonly profileSlug: string;
  /** A new value loads the list anew. */
  readonly refreshKey: RefreshKey;
}

/** What happened to a profile, the newest first; a member's own list also tells the news of the staff. */
export function useFetchNotifications({
  profileSlug,
  refreshKey,
}: FetchNotificationsOptions): PaginatedFetcherResult<Notification> {
  const apiClient = useApiClient();
  const sessionRef = useSessionRef();
  const {
    req,
    metadata: broadcasts,
    ...list
  } = useStoredList<Notification, readonly Notification[]>(notificationRecords, {
    name: 'notifications',
    owner: profileSlug,
    refreshKey,
    fetchLimit: 50,
    revalidate: true,
    startsWithOlder: true,
    refreshOnRefocus: true,
    about: 'follow', // each sender says how they stand to the member
    async fetchPage(page) {
      const session = sessionRef.current;
      const isOwn = isLoggedIn(session) && session.profile.slug === profileSlug;
      const [data, metadata] = await Promise.all([
        fetchNotifications(apiClient, { profileSlug, ...page }),
        isOwn ? fetchActiveBroadcastPsuedoNotifications(apiClient, session) : [],
      ]);
      return { data, metadata };
    },
  });
  const data = req.data && [...req.data, ...(broadcasts ?? [])].sort((a, b) => getDate(b) - getDate(a));
  return { ...list, metadata: null, req: { ...req, data } };
}

const getDate = ({ dateCreated }: Notification): number => dateCreated || 0;
