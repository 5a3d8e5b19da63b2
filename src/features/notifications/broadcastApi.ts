import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import type { LoggedInSession } from '@/core/session/session';
import { platformOS } from '@/core/settings/thisPlatform';
import type { BroadcastMessage } from '@/features/notifications/broadcastMessage';
import { fetchLocalBroadcasts } from '@/features/notifications/localBroadcasts';

/** The broadcasts of the service that are active now, or null when it answers none. */
export async function fetchActiveRemoteBroadcasts(
  apiClient: ApiClient,
  query: ApiQuery,
): Promise<BroadcastMessage[] | null> {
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

/** Leaves out what is meant for another platform. */
export function filterBroadcastsByClientParams(broadcasts: readonly BroadcastMessage[]): BroadcastMessage[] {
  return broadcasts.filter(({ targetProfileSearchParams }) => {
    const platform = targetProfileSearchParams?.clientParams?.currentPlatform;
    return !platform || platform === platformOS;
  });
}
