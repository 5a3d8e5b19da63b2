import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';

/** Names all blocks for their changes. */
export const BLOCKS = 'block';

interface BlockedWork {
  readonly viewerSlug: string;
  readonly workSlug: string;
  readonly isBlocked: boolean;
}

export async function setWorkBlocked(
  apiClient: ApiClient,
  { viewerSlug, workSlug, isBlocked }: BlockedWork,
): Promise<void> {
  await setBlocked(apiClient, apiPath`/v2/profiles/${viewerSlug}/blocked-works/${workSlug}`, isBlocked);
}

export interface BlockedProfile {
  readonly blockerSlug: string;
  readonly profileSlug: string;
  readonly isBlocked: boolean;
}

export async function setProfileBlocked(
  apiClient: ApiClient,
  { blockerSlug, profileSlug, isBlocked }: BlockedProfile,
): Promise<void> {
  const path = apiPath`/v2/profiles/${blockerSlug}/blocked-profiles/${profileSlug}`;
  await setBlocked(apiClient, path, isBlocked);
}

async function setBlocked(apiClient: ApiClient, path: string, isBlocked: boolean): Promise<void> {
  await change(`${BLOCKS}${path}`, () => (isBlocked ? apiClient.post(path) : apiClient.delete(path)));
}
