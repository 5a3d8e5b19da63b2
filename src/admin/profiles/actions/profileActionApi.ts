import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import { decideAsSeen } from '@/core/requests/decideAsSeen';
import { getProfileThing } from '@/core/session/profileThing';
import { PublisherAccountStatus } from '@/core/vocabulary/enums';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { fetchProfileForStaff } from '@/domain/profile/staffProfileApi';

import type { ProfileLockChoices } from './profileLock';

interface ProfileId {
  readonly profileId: number;
}

/** The automatic reviewer looks at the profile now; it answers when it is done. */
export async function requestBotReview(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/bot-review`);
}

/** Searches know the profile as it is now. */
export async function reindexProfile(apiClient: ApiClient, body: ProfileId): Promise<void> {
  await apiClient.post('/v2/admin/profile/reindex', body);
}

/** Our newsletters know the member as they are now. */
export async function updateEmailContactInfo(apiClient: ApiClient, body: ProfileId): Promise<void> {
  await apiClient.post('/v2/admin/profile/update-email-contact-info', body);
}

export async function calculateReputation(apiClient: ApiClient, body: ProfileId): Promise<void> {
  await apiClient.post('/v2/admin/profile/calculate-reputation', body);
}

export async function recalculateViewCount(apiClient: ApiClient, body: ProfileId): Promise<void> {
  await apiClient.post('/v2/admin/profile/recalculate-view-count', body);
}

export async function lock(apiClient: ApiClient, body: ProfileId & ProfileLockChoices): Promise<void> {
  await apiClient.post('/v2/admin/profile/lock', body);
}

export async function unlock(apiClient: ApiClient, body: ProfileId & ProfileLockChoices): Promise<void> {
  await apiClient.post('/v2/admin/profile/unlock', body);
}

export async function setPublisherAccountStatus(
  apiClient: ApiClient,
  { slug, publisherAccountStatus }: ProfileSlug & { readonly publisherAccountStatus: PublisherAccountStatus },
): Promise<void> {
  const path = apiPath`/v2/organizations/${slug}/set-publisher-account-status`;
  await change(`${getProfileThing(slug)}/status`, () => apiClient.post(path, { publisherAccountStatus }));
}

export const getPublisherStatus = ({ publisherAccountStatus }: Profile): PublisherAccountStatus =>
  publisherAccountStatus ?? PublisherAccountStatus.Open;

/** Sends what staff make of a magazine's account, unless a colleague has decided otherwise since they saw it. */
export const decideOnPublisher = (
  apiClient: ApiClient,
  publisher: Profile,
  wanted: PublisherAccountStatus,
  send: () => Promise<unknown>,
) =>
  decideAsSeen({
    thing: getProfileThing(publisher.slug),
    seen: getPublisherStatus(publisher),
    wanted,
    read: async () => getPublisherStatus(await fetchProfileForStaff(apiClient, publisher)),
    send,
  });

// The opportunities newsletter

export async function sendTestEmail(apiClient: ApiClient, body: ProfileId): Promise<void> {
  await apiClient.post('/v2/admin/send-opportunity-email', body);
}

export async function rebuildEmail(apiClient: ApiClient, body: ProfileId): Promise<void> {
  await apiClient.post('/v2/admin/rebuild-opportunity-email', body);
}
