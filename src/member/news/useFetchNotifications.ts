import { useRef } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { isLoggedIn } from '@/core/session/session';
import { useSessionRef } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import type { Notification } from '@/features/notifications/notification';
import { type PaginatedFetcherResult, usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { fetchActiveBroadcastPsuedoNotifications } from './broadcastApi';
import {
  addNotificationsToStoreState,
  getNotificationsFromStoreState,
  mergeNotificationPages,
} from './notificationStore';

const PAGE_SIZE = 50;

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
  readonly refreshKey: unknown;
}

/** What happened to a profile, page by page; a member's own list also tells the news of the staff. */
export function useFetchNotifications({
  profileSlug,
  refreshKey,
}: FetchNotificationsOptions): PaginatedFetcherResult<Notification> {
  const apiClient = useApiClient();
  const sessionRef = useSessionRef();
  const store = useStore();
  /** How many entries, made on the device, stand in the list beside a full page of the service's. */
  const addedCountRef = useRef(0);

  return usePaginatedFetcher<Notification>({
    fetchKey: `${profileSlug}/${String(refreshKey)}`,
    fetchLimit: PAGE_SIZE,
    revalidate: true,
    staleWhileRevalidate: true,
    refreshOnRefocus: true,
    mergeData: (pages) => mergeNotificationPages({ ...pages, pageSize: PAGE_SIZE }),
    async fetchData({ offset, limit }) {
      const session = sessionRef.current;
      const isOwn = isLoggedIn(session) && session.profile.slug === profileSlug;
      const addedCount = offset > 0 ? addedCountRef.current : 0; // the service doesn't count them
      const [notifications, broadcasts] = await Promise.all([
        fetchNotifications(apiClient, { profileSlug, offset: offset - addedCount, limit }),
        isOwn ? fetchActiveBroadcastPsuedoNotifications(apiClient, session) : [],
      ]);
      addedCountRef.current = notifications.length === limit ? broadcasts.length : 0;
      return [...notifications, ...broadcasts];
    },
    getCache({ offset, fetchKey, prevFetchKey }) {
      if (prevFetchKey !== null && prevFetchKey !== fetchKey) return null; // a new key starts from nothing
      const held = getNotificationsFromStoreState(store.getState(), profileSlug);
      return held && held.length >= offset ? { data: held.slice(offset) } : null;
    },
    setCache(_page, { data: newNotifications }) {
      store.setState((prevState) =>
        addNotificationsToStoreState({ prevState, profileSlug, newNotifications }),
      );
    },
  });
}
