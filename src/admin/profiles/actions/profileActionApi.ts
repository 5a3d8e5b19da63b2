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

const createAction =
  <Body extends ProfileId>(path: string) =>
  async (apiClient: ApiClient, body: Body): Promise<void> => {
    await apiClient.post(path, body);
  };

/** Searches know the profile as it is now. */
export const reindexProfile = createAction('/v2/admin/profile/reindex');
/** Our newsletters know the member as they are now. */
export const updateEmailContactInfo = createAction('/v2/admin/profile/update-email-contact-info');
export const calculateReputation = createAction('/v2/admin/profile/calculate-reputation');
export const recalculateViewCount = createAction('/v2/admin/profile/recalculate-view-count');
export const lock = createAction<ProfileId & ProfileLockChoices>('/v2/admin/profile/lock');
export const unlock = createAction<ProfileId & ProfileLockChoices>('/v2/admin/profile/unlock');

// The opportunities newsletter

export const sendTestEmail = createAction('/v2/admin/send-opportunity-email');
export const rebuildEmail = createAction('/v2/admin/rebuild-opportunity-email');

// The account of a magazine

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
