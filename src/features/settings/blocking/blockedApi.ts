import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

export interface BlockedProfile {
  /** Of the block. */
  readonly id: number;
  readonly blockedProfile: Profile;
}

export interface BlockedWork {
  /** Of the block. */
  readonly id: number;
  readonly blockedWork: Pick<Work, 'id' | 'slug'>;
}

interface PageQuery extends ProfileSlug {
  readonly offset: number;
  readonly limit: number;
}

export function fetchBlockedProfiles(apiClient: ApiClient, { slug, ...page }: PageQuery) {
  const path = apiPath`/v2/profiles/${slug}/blocked-profiles`;
  return apiClient.getRequiredRecordsWithContext<BlockedProfile>(path, 'blockedProfile', page);
}

export function fetchBlockedWorks(apiClient: ApiClient, { slug, ...page }: PageQuery) {
  const path = apiPath`/v2/profiles/${slug}/blocked-works`;
  return apiClient.getRequiredRecordsWithContext<BlockedWork>(path, 'blockedWork', page);
}
