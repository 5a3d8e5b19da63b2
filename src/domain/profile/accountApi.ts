import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { change } from '@/core/requests/changes';
import { TEAMS } from '@/core/session/profileThing';

import type { AccountOwner, ManagedRep, OrgSettings, Profile, ProfileRep, ProfileSlug } from './profile';

/** Whether the member wants pushes of one notification type. */
export interface PushNotificationSetting {
  readonly id: number;
  readonly notificationType: string;
  readonly enabled: boolean;
  /** Only where the setting is about an organisation that the member represents. */
  readonly repId?: number;
}

/** The pushes that a member gets for one organisation. */
export interface RepByOrgPushNotificationSetting {
  readonly managedProfile: Profile;
  readonly repRecord: Omit<ManagedRep, 'managedProfile'> & { readonly sendNotifications?: boolean };
  readonly settings: readonly PushNotificationSetting[];
}

interface PushSettingChange extends ProfileSlug {
  readonly pushSettingId: number;
  readonly enabled: boolean;
}

// Login

export async function updateProfilePassword(
  apiClient: ApiClient,
  { slug, newPassword }: ProfileSlug & { readonly newPassword: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/password`, { newPassword });
}

export async function updateProfileDefaultEmail(
  apiClient: ApiClient,
  { slug, email }: ProfileSlug & { readonly email: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/default-email`, { email });
}

/** The same request, for a member who chooses between the addresses of two joined profiles. */
export const updateDefaultEmail = updateProfileDefaultEmail;

export async function unlinkAccount(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/unlink-ownership`);
}

interface AccountPair extends ProfileSlug {
  readonly otherSlug: string;
}

/** Puts another profile under the same login; for staff. */
export async function linkAccounts(apiClient: ApiClient, { slug, otherSlug }: AccountPair): Promise<void> {
  await apiClient.post(apiPath`/v2/admin/profiles/${slug}/link-account/${otherSlug}`);
}

/** For staff; members part with their own through `unlinkAccount`. */
export async function unlinkAccounts(apiClient: ApiClient, { slug, otherSlug }: AccountPair): Promise<void> {
  await apiClient.post(apiPath`/v2/admin/profiles/${slug}/unlink-account/${otherSlug}`);
}

export async function verifyInstagram(
  apiClient: ApiClient,
  {
    slug,
    ...proof
  }: ProfileSlug & {
    readonly authCode: string;
    readonly redirectUri: string;
    readonly profileSlugsToLink?: readonly string[];
  },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/verify-instagram`, proof);
}

export async function unverifyInstagram(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/unverify-instagram`);
}

// Notifications

/** How often the service sends one kind of e-mail. */
export async function updateEmailIntervalSetting(
  apiClient: ApiClient,
  setting: ProfileSlug & { readonly intervalId: number; readonly interval: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${setting.slug}/email-settings`, setting);
}

export async function getPushNotificationSettings(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<PushNotificationSetting[]> {
  const path = apiPath`/v2/profiles/${slug}/push-notification-settings`;
  return (await apiClient.getRecords<PushNotificationSetting>(path, 'pushNotificationSetting')) ?? [];
}

export async function updatePushNotificationSetting(
  apiClient: ApiClient,
  { slug, pushSettingId, enabled }: PushSettingChange,
): Promise<void> {
  const path = apiPath`/v2/profiles/${slug}/push-notification-settings/${pushSettingId}`;
  await apiClient.post(path, { enabled });
}

export async function getRepPushNotificationSettings(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<RepByOrgPushNotificationSetting[]> {
  const path = apiPath`/v2/profiles/${slug}/rep-push-notification-settings`;
  const type = 'repByOrgPushNotificationSetting';
  return (await apiClient.getRecords<RepByOrgPushNotificationSetting>(path, type)) ?? [];
}

export async function updateRepPushNotificationSetting(
  apiClient: ApiClient,
  { slug, pushSettingId, enabled }: PushSettingChange,
): Promise<void> {
  const path = apiPath`/v2/profiles/${slug}/rep-push-notification-settings/${pushSettingId}`;
  await apiClient.post(path, { enabled });
}

// Organisations and who speaks for them

type RepChanges = Partial<Pick<ProfileRep, 'title' | 'displayPosition' | 'displayPublicly'>> & {
  readonly sendNotifications?: boolean;
};

export async function updateRep(
  apiClient: ApiClient,
  { repId, values }: { readonly repId: number; readonly values: RepChanges },
): Promise<void> {
  const path = apiPath`/v2/reps/${repId}`;
  await change(`${TEAMS}/${repId}`, () => apiClient.post(path, values));
}

export async function updateRepOrgSettings(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: OrgSettings },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/rep-org-settings`, values);
}

export async function updateAccountOwnerSettings(
  apiClient: ApiClient,
  { ownerProfileId, values }: { readonly ownerProfileId: number; readonly values: Partial<AccountOwner> },
): Promise<void> {
  await apiClient.post(apiPath`/v2/account-owner/${ownerProfileId}/update`, values);
}
