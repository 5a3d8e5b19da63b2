import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { InvariantError } from '@/core/errors';
import type { LoggedInSession } from '@/core/session/session';
import { platformOS } from '@/core/settings/thisPlatform';
import type { Profile } from '@/domain/profile/profile';
import { PSEUDO_PELGRA_PROFILE } from '@/domain/profile/pseudoProfiles';
import type { Notification } from '@/features/notifications/notification';

import { type BroadcastMessage, isLocalBroadcastId } from './broadcastMessage';
import { fetchLocalBroadcasts } from './localBroadcasts';

/** The broadcasts of the service that are active now, or null when it answers none. */
export async function fetchActiveRemoteBroadcasts(apiClient: ApiClient, query: ApiQuery) {
  const path = '/v2/broadcast-messages-active';
  const broadcasts = await apiClient.getRecords<BroadcastMessage>(path, 'broadcastMessage', query);
  return broadcasts && filterBroadcastsByClientParams(broadcasts);
}

/** The broadcasts that the device makes for the member, without those activated earlier. */
export async function fetchActiveLocalBroadcasts(
  apiClient: ApiClient,
  session: LoggedInSession,
  { dateActivatedAfter }: { dateActivatedAfter?: number | null } = {},
): Promise<BroadcastMessage[]> {
  const broadcasts = await fetchLocalBroadcasts(apiClient, session);
  return filterBroadcastsByClientParams(
    broadcasts.filter(
      ({ dateActivated }) => dateActivated && (!dateActivatedAfter || dateActivated > dateActivatedAfter),
    ),
  );
}

/** The broadcasts that the service makes no notifications of: the device shows them among the others. */
export async function fetchActiveBroadcastPsuedoNotifications(
  apiClient: ApiClient,
  session: LoggedInSession,
): Promise<Notification[]> {
  const path = '/v2/broadcast-messages-active-without-notifications';
  const page = { offset: 0, limit: 50 };
  const remote = await apiClient.getRequiredRecords<BroadcastMessage>(path, 'broadcastMessage', page);
  const local = await fetchActiveLocalBroadcasts(apiClient, session);
  const silent = [...remote, ...local.filter(({ createNotifications }) => !createNotifications)];
  return filterBroadcastsByClientParams(silent).map((broadcast) => {
    if (!broadcast.dateActivated) throw new InvariantError('Missing dateActivated in broadcast');
    return getPseudoNotificationFromBroadcast(broadcast, session.profile);
  });
}

export function getPseudoNotificationFromBroadcast(
  { id, title, data, fromProfile, dateActivated, dateCreated }: BroadcastMessage,
  toProfile: Profile,
): Notification {
  return {
    id: -id,
    notificationType: 'broadcast_message',
    dateCreated: dateActivated ?? dateCreated,
    note: title,
    toProfile,
    fromProfile: fromProfile ?? PSEUDO_PELGRA_PROFILE,
    contentId: id,
    appPath: typeof data?.appPath === 'string' ? data.appPath : null,
  };
}

/** One made on the device is there only while its member qualifies for it. */
export async function fetchBroadcastMessage(apiClient: ApiClient, session: LoggedInSession, id: number) {
  const broadcast = isLocalBroadcastId(id)
    ? (await fetchActiveLocalBroadcasts(apiClient, session)).find((one) => one.id === id)
    : await apiClient.getRequiredRecord<BroadcastMessage>(
        apiPath`/v2/broadcast-messages/${id}`,
        'broadcastMessage',
      );
  if (!broadcast) throw new Error('Local broadcast not found in active list');
  if (filterBroadcastsByClientParams([broadcast]).length === 0) {
    throw new InvariantError('Broadcast message did not match client-side params');
  }
  return broadcast;
}

/** Leaves out what is meant for another platform. */
export function filterBroadcastsByClientParams(broadcasts: readonly BroadcastMessage[]): BroadcastMessage[] {
  return broadcasts.filter(({ targetProfileSearchParams }) => {
    const platform = targetProfileSearchParams?.clientParams?.currentPlatform;
    return !platform || platform === platformOS;
  });
}
