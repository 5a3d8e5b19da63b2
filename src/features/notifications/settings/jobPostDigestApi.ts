import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { ProfileSlug } from '@/domain/profile/profile';

import type { JobPostDigestSendInterval, ProfileJobPostDigest } from './jobPostDigest';

export function getProfileJobPostDigest(apiClient: ApiClient, { slug }: ProfileSlug) {
  const path = apiPath`/v2/profiles/${slug}/job-post-digest`;
  return apiClient.getRequiredRecord<ProfileJobPostDigest>(path, 'profileJobPostDigest');
}

export async function setProfileJobPostDigestSendInterval(
  apiClient: ApiClient,
  { slug, interval }: ProfileSlug & { readonly interval: JobPostDigestSendInterval },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/job-post-digest/set-interval`, { interval });
}

export async function setProfileJobPostDigestEmailEnabled(
  apiClient: ApiClient,
  { slug, enabled }: ProfileSlug & { readonly enabled: boolean },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/job-post-digest/email`, { enabled });
}

export async function setProfileJobPostDigestPushEnabled(
  apiClient: ApiClient,
  { slug, enabled }: ProfileSlug & { readonly enabled: boolean },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/job-post-digest/push`, { enabled });
}
