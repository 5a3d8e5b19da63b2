import type { ApiClient } from '@/core/ApiClient';
import { apiPath } from '@/core/apiPath';
import { extractRecord, extractRecords } from '@/core/apiRecords';
import type { LoggedInSession } from '@/core/session';

import type { Collaborator } from './collaborator';
import type { Profile } from './profile';

/** Whether the member wants pushes of one notification type. */
export interface PushNotificationSetting {
  readonly id: number;
  readonly notificationType: string;
  readonly enabled: boolean;
}

/** The full profile, with its detail and summary. */
export async function fetchProfileDetail({
  apiClient,
  slug,
}: {
  readonly apiClient: ApiClient;
  readonly slug: string;
}): Promise<Profile> {
  const profile = await apiClient.getRecord<Profile>(apiPath`/v2/profiles/${slug}`, 'profile');
  if (!profile) throw new Error('Expected profile in response');
  return profile;
}

/** Who worked with the profile lately; nobody when the service keeps that to itself. */
export async function fetchProfileRecentCollaborators(
  apiClient: ApiClient,
  { slug, limit }: { readonly slug: string; readonly limit: number },
): Promise<Collaborator[]> {
  const path = apiPath`/v2/profiles/${slug}/recent-collaborators`;
  const answer = await apiClient.get(path, { slug, limit });
  if (!extractRecord(answer, 'boolean')) return [];

  const collaborators = extractRecords<Collaborator>(answer, 'collaborator');
  if (!collaborators) throw new Error('Expected collabs in response');
  return collaborators;
}

/** The profile with its private side: what a session holds of the member's own. */
export async function fetchProfileAccount(
  apiClient: ApiClient,
  { slug }: { slug: string },
): Promise<LoggedInSession> {
  const account = await apiClient.getRecord<LoggedInSession>(
    apiPath`/v2/profiles/${slug}/account`,
    'session',
  );
  if (!account) throw new Error('Expected session in response');
  return account;
}

export async function getPushNotificationSettings(
  apiClient: ApiClient,
  { slug }: { slug: string },
): Promise<PushNotificationSetting[]> {
  const path = apiPath`/v2/profiles/${slug}/push-notification-settings`;
  return (await apiClient.getRecords<PushNotificationSetting>(path, 'pushNotificationSetting')) ?? [];
}

export async function updateProfileSlug(
  apiClient: ApiClient,
  { slug, newSlug }: { slug: string; newSlug: string },
): Promise<void> {
  const answer = await apiClient.post(apiPath`/v2/profiles/${slug}/update-slug`, { newSlug });
  if (!extractRecord(answer, 'profile')) throw new Error('Expected profile in response');
}

/** A rejected member asks for another look. */
export async function submitProfileForReview(
  apiClient: ApiClient,
  { slug }: { readonly slug: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/submit-for-review`);
}
