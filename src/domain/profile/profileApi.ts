import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords } from '@/core/api/apiRecords';
import { askTogether } from '@/core/requests/askTogether';
import type { LoggedInSession } from '@/core/session/session';
import type { Specialty } from '@/domain/specialties/specialty';
import type { ProfileDupe } from '@/features/profile/profileDupe';

import { type Collaborator, saysYes } from './collaborator';
import type { Profile, ProfileModelDigital, ProfileSlug } from './profile';

/** What a member wants from the service, such as "buildPortfolio". */
export type ProfileGoal = string;

/** The card that fees are paid with. */
export interface CustomerInfo {
  readonly defaultCardBrand: string | null;
  readonly defaultCardLast4: string | null;
}

/** The full profile, with its detail and summary. A renamed profile answers to its old slug and carries the new one. */
export async function fetchProfileDetail({
  apiClient,
  slug,
}: ProfileSlug & { readonly apiClient: ApiClient }): Promise<Profile> {
  const path = apiPath`/v2/profiles/${slug}`;
  const profile = await askTogether(apiClient, path, () => apiClient.getRecord<Profile>(path, 'profile'));
  if (!profile) throw new Error('Expected profile in response');
  return profile;
}

/** The profile with its private side: what a session holds of the member's own. */
export async function fetchProfileAccount(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<LoggedInSession> {
  const path = apiPath`/v2/profiles/${slug}/account`;
  const account = await apiClient.getRecord<LoggedInSession>(path, 'session');
  if (!account) throw new Error('Expected session in response');
  return account;
}

/** The profiles behind the same login. */
export function fetchLinkedProfiles(apiClient: ApiClient, { slug }: ProfileSlug): Promise<Profile[]> {
  return apiClient.getRequiredRecords<Profile>(apiPath`/v2/profiles/${slug}/linked-accounts`, 'profile');
}

export function fetchOwnedProfiles(
  apiClient: ApiClient,
  { id }: { readonly id: number },
): Promise<Profile[]> {
  return apiClient.getRequiredRecords<Profile>(apiPath`/v2/account-owner/${id}/owned-profiles`, 'profile');
}

/** The search takes further limits as the service names them. */
export function fetchProfileDupes(
  apiClient: ApiClient,
  { slug, ...query }: ProfileSlug & ApiQuery,
): Promise<ProfileDupe[]> {
  const path = apiPath`/v2/profiles/${slug}/search-duplicates`;
  return apiClient.getRequiredRecords<ProfileDupe>(path, 'profileDupe', query);
}

export function fetchProfileGoals(apiClient: ApiClient, { slug }: ProfileSlug): Promise<ProfileGoal[]> {
  return apiClient.getRequiredRecords<ProfileGoal>(apiPath`/v2/profiles/${slug}/goals`, 'profileGoal');
}

export function fetchProfileModelDigitals(
  apiClient: ApiClient,
  { profileSlug }: { readonly profileSlug: string },
): Promise<ProfileModelDigital[]> {
  const path = apiPath`/v2/profiles/${profileSlug}/model-digitals`;
  return apiClient.getRequiredRecords<ProfileModelDigital>(path, 'profileModelDigital');
}

export function fetchApprovedSpecialties(apiClient: ApiClient): Promise<Specialty[]> {
  return apiClient.getRequiredRecords<Specialty>('/v2/specialties/approved', 'specialty');
}

/** Who worked with the profile lately; nobody when the service keeps that to itself. */
export async function fetchProfileRecentCollaborators(
  apiClient: ApiClient,
  { slug, limit }: ProfileSlug & { readonly limit: number },
): Promise<Collaborator[]> {
  const path = apiPath`/v2/profiles/${slug}/recent-collaborators`;
  const answer = await apiClient.get(path, { slug, limit });
  if (!saysYes(answer)) return [];

  const collaborators = extractRecords<Collaborator>(answer, 'collaborator');
  if (!collaborators) throw new Error('Expected collabs in response');
  return collaborators;
}

export function fetchCustomerInfo(apiClient: ApiClient, { slug }: ProfileSlug): Promise<CustomerInfo | null> {
  return apiClient.getRecord<CustomerInfo>(apiPath`/v2/profiles/${slug}/customer`, 'customerInfo');
}
