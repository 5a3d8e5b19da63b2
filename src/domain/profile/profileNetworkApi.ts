import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import type { Work } from '@/domain/works/work';

import type { Profile, ProfileSlug } from './profile';

interface WithClient {
  readonly apiClient: ApiClient;
}

/** Somebody who waits to be followed back. */
export interface ConnectionRequest {
  readonly profile: Profile;
  readonly works?: readonly Work[];
}

export async function followProfile({ apiClient, slug }: WithClient & ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/follow`);
}

export async function followMultipleProfiles({
  apiClient,
  ids,
}: WithClient & { readonly ids: readonly number[] }): Promise<void> {
  await apiClient.post('/v2/follow-profiles', { profileIds: ids });
}

export async function unfollowMultipleProfiles({
  apiClient,
  ids,
  markFollowBackDeclined,
}: WithClient & {
  readonly ids: readonly number[];
  readonly markFollowBackDeclined?: boolean;
}): Promise<void> {
  await apiClient.post('/v2/unfollow-profiles', { profileIds: ids, markFollowBackDeclined });
}

export async function declineFollowBackProfile({ apiClient, slug }: WithClient & ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/decline-follow-back`);
}

export async function acceptAllConnectionRequests(apiClient: ApiClient): Promise<void> {
  await change('follow/all', () => apiClient.post('/v2/accept-all-connection-requests'));
}

interface RequestPage {
  readonly profileSlug: string;
  readonly offset: number;
  readonly limit: number;
  readonly deboostSensitive?: boolean;
}

/** Those who ask to connect, the best known first. */
export function fetchProfileConnections(
  apiClient: ApiClient,
  { profileSlug, offset, limit, deboostSensitive }: RequestPage,
): Promise<ConnectionRequest[]> {
  const path = apiPath`/v2/profiles/${profileSlug}/connection-requests-by-reputation`;
  const query = { offset, limit, deboostSensitive };
  return apiClient.getRequiredRecords<ConnectionRequest>(path, 'connectionRequest', query);
}

/** The same people, each with two of their works. */
export function fetchConnectionRequestsByReputationWithWork(
  apiClient: ApiClient,
  {
    profileSlug,
    offset,
    limit,
    deboostSensitive,
    excludeSensitiveContent,
  }: RequestPage & { readonly excludeSensitiveContent?: boolean },
): Promise<ConnectionRequest[]> {
  const path = apiPath`/v2/profiles/${profileSlug}/connection-requests-by-reputation-with-work`;
  const query = { offset, limit, workLimit: 2, deboostSensitive, excludeSensitiveContent };
  return apiClient.getRequiredRecords<ConnectionRequest>(path, 'connectionRequest', query);
}

/** By the id of the viewer and of each profile that the viewer manages: whether it blocks the other side. */
export type BlockedProfileStatusMap = ReadonlyMap<number, boolean>;

export async function fetchBlockStatusMap({
  apiClient,
  blockerSlug,
  blockedSlug,
}: WithClient & {
  readonly blockerSlug: string;
  readonly blockedSlug: string;
}): Promise<BlockedProfileStatusMap> {
  const path = apiPath`/v2/profiles/${blockerSlug}/blocked-profiles/${blockedSlug}`;
  const flags = await apiClient.getRecord<Record<string, unknown>>(path, 'blockedProfileStatusMap');
  return new Map(Object.entries(flags ?? {}).map(([id, isBlocked]) => [Number(id), Boolean(isBlocked)]));
}
