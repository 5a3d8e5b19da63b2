import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { LoggedInSession } from '@/core/session/session';
import { makeKeyedRecord, type KeyedRecord } from '@/core/store/keyedRecord';

import { fetchActiveLocalBroadcasts, fetchActiveRemoteBroadcasts } from './broadcastApi';
import type { BroadcastMessage } from './broadcastMessage';
import { getDismissedBroadcastStates, isBroadcastDismissed } from './dismissedBroadcasts';

/** What a profile has not seen yet; null until the first answer that covers it. */
export interface UnseenCounts {
  readonly unseenNotificationCount: number | null;
  readonly unseenConversationCount: number | null;
  readonly unseenSubmissionCount: number | null;
  readonly dateCheckedActivity: number | null;
  readonly unseenBroadcasts: readonly BroadcastMessage[] | null;
  readonly unseenPostedJobPostCount: number | null;
  readonly unseenAppliedJobPostCount: number | null;
}

export type UnseenCountsBySlug = KeyedRecord<UnseenCounts>;

interface NotificationCountsRecord {
  readonly slug: string;
  readonly unseenNotificationCount: number;
  readonly unseenConversationCount: number;
  readonly unseenSubmissionCount: number;
  readonly dateCheckedActivity: number | null;
}

/** An entry whose numbers are not known yet. */
export function createUnseenCounts(dateCheckedActivity: number | null): UnseenCounts {
  return {
    unseenNotificationCount: null,
    unseenConversationCount: null,
    unseenSubmissionCount: null,
    dateCheckedActivity,
    unseenBroadcasts: null,
    unseenPostedJobPostCount: null,
    unseenAppliedJobPostCount: null,
  };
}

interface FetchUnseenCountsOptions {
  readonly slug: string;
  readonly session: LoggedInSession | null;
  /** Broadcasts activated later than this are unseen. */
  readonly dateActivatedAfter: number | null;
}

/** Gives the counts of the profile and of those that it manages. */
export async function fetchUnseenCounts(
  apiClient: ApiClient,
  { slug, session, dateActivatedAfter }: FetchUnseenCountsOptions,
): Promise<UnseenCountsBySlug> {
  const isOwnProfile = session?.profile.slug === slug;
  const [records, postedCount, appliedCount, dismissed, remoteBroadcasts, localBroadcasts] =
    await Promise.all([
      apiClient.getRecords<NotificationCountsRecord>(
        apiPath`/v2/profiles/${slug}/notification-counts`,
        'notificationCounts',
      ),
      fetchCount(apiClient, apiPath`/v2/profiles/${slug}/count-unseen-posted-job-posts`, {
        includeManagedRepPosts: true,
      }),
      fetchCount(apiClient, apiPath`/v2/profiles/${slug}/count-unseen-applied-contracts`, {
        includeManagedProfiles: true,
      }),
      getDismissedBroadcastStates(),
      dateActivatedAfter
        ? fetchActiveRemoteBroadcasts(apiClient, { dateActivatedAfter, offset: 0, limit: 20 })
        : null,
      dateActivatedAfter && session && isOwnProfile
        ? fetchActiveLocalBroadcasts(apiClient, session, { dateActivatedAfter })
        : null,
    ]);

  const unseenBroadcasts = remoteBroadcasts && [...remoteBroadcasts, ...(localBroadcasts ?? [])];
  // The others are among the notifications already.
  const broadcastCount = (unseenBroadcasts ?? []).filter(
    (broadcast) => !broadcast.createNotifications && !isBroadcastDismissed(broadcast.id, dismissed),
  ).length;

  const counts = (records ?? []).map((record): [string, UnseenCounts] => {
    const ownBroadcastCount = record.slug === session?.profile.slug ? broadcastCount : 0;
    return [
      record.slug,
      {
        unseenNotificationCount: record.unseenNotificationCount + ownBroadcastCount,
        unseenConversationCount: record.unseenConversationCount,
        unseenSubmissionCount: record.unseenSubmissionCount,
        dateCheckedActivity: record.dateCheckedActivity,
        unseenBroadcasts,
        unseenPostedJobPostCount: postedCount,
        unseenAppliedJobPostCount: appliedCount,
      },
    ];
  });
  return makeKeyedRecord(Object.fromEntries(counts));
}

async function fetchCount(apiClient: ApiClient, path: string, query: ApiQuery): Promise<number | null> {
  const count = await apiClient.getRecord<{ readonly total?: unknown }>(path, 'count', query);
  return typeof count?.total === 'number' ? count.total : null;
}
