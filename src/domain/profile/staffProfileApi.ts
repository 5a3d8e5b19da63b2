import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords, extractRequiredRecord } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import { getProfileThing } from '@/core/session/profileThing';
import type { ProfileDupeReport } from '@/features/profile/profileDupe';

import type { Profile, ProfileAccount, ProfileAdminInfo, ProfileDetail, ProfileSlug } from './profile';

/** What staff write down about a profile for each other. */
export interface ProfileAdminNote {
  readonly id: number;
  readonly note: string;
  readonly createdByProfile: Pick<Profile, 'id' | 'fullName'>;
  readonly dateCreated: number;
  readonly dateUpdated: number;
}

/** An organisation's books. */
export interface AdminOrgSettings {
  /** In whole cents of a US dollar. */
  readonly accountBalance: number | null;
}

export function fetchProfileForStaff(apiClient: ApiClient, { slug }: ProfileSlug): Promise<Profile> {
  return apiClient.getRequiredRecord<Profile>(apiPath`/v2/admin/profiles/${slug}`, 'profile');
}

export async function fetchProfileAdminInfo(
  apiClient: ApiClient,
  profile: ProfileSlug,
): Promise<ProfileAdminInfo> {
  const { admin } = await fetchProfileForStaff(apiClient, profile);
  if (!admin) throw new Error('Expected admin info in profile response');
  return admin;
}

interface AdminChanges
  extends
    Partial<Omit<ProfileAdminInfo, 'adminTags'>>,
    Partial<Pick<ProfileDetail, 'managedByParentName'>>,
    Partial<Pick<ProfileAccount, 'notableStatus'>>,
    Partial<
      Pick<
        Profile,
        'slug' | 'securityLevel' | 'profileLevel' | 'notable' | 'acceptsSubmissions' | 'pelgraExclusive'
      >
    > {
  /** As a list, or with commas as staff typed them. */
  readonly adminTags?: readonly string[] | string | null;
}

/** Only what changed is sent. */
export async function updateProfileAdminInfo(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: AdminChanges },
): Promise<void> {
  const path = apiPath`/v2/admin/profiles/${slug}/settings`;
  await change(`${getProfileThing(slug)}/admin`, () => apiClient.post(path, values));
}

export function fetchClaimedProfiles(apiClient: ApiClient, { slug }: ProfileSlug): Promise<Profile[]> {
  const path = apiPath`/v2/admin/profiles/${slug}/claimed-profiles`;
  return apiClient.getRequiredRecords<Profile>(path, 'profile');
}

/** The comparison takes further limits as the service names them. */
export function fetchDupeReport(
  apiClient: ApiClient,
  { slug, otherProfileSlug, ...query }: ProfileSlug & { readonly otherProfileSlug: string } & ApiQuery,
): Promise<ProfileDupeReport> {
  const path = apiPath`/v2/profiles/${slug}/get-dupe-report/${otherProfileSlug}`;
  return apiClient.getRequiredRecord<ProfileDupeReport>(path, 'profileDupeReport', query);
}

/** Joins two profiles and gives the one that stays. */
export async function mergeProfile(
  apiClient: ApiClient,
  {
    sourceSlug,
    destSlug,
    emailText,
  }: { readonly sourceSlug: string; readonly destSlug: string; readonly emailText: string | null },
): Promise<Profile> {
  const path = apiPath`/v2/admin/profiles/${sourceSlug}/merge/${destSlug}`;
  const answer = await apiClient.post(path, { emailText });
  return extractRequiredRecord(answer, 'profile', 'Expected profile in response');
}

export async function adminVerifyInstagram(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/admin/profiles/${slug}/verify-instagram`);
}

export async function setIdentityVerifiedStatus(
  apiClient: ApiClient,
  { slug, identityVerified }: ProfileSlug & { readonly identityVerified: boolean },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/set-identity-verified-status`, { identityVerified });
}

// Notes. Each change answers with the whole list.

export function fetchProfileAdminNotes(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<ProfileAdminNote[]> {
  const path = apiPath`/v2/admin/profile-admin-notes/profile/${slug}`;
  return apiClient.getRequiredRecords<ProfileAdminNote>(path, 'profileAdminNote');
}

export async function addProfileAdminNote(
  apiClient: ApiClient,
  { profileSlug, note }: { readonly profileSlug: string; readonly note: string },
): Promise<ProfileAdminNote[]> {
  const answer = await apiClient.post('/v2/admin/profile-admin-notes', { profileSlug, note });
  return extractRecords(answer, 'profileAdminNote') ?? [];
}

export async function updateProfileAdminNote(
  apiClient: ApiClient,
  { id, note }: Pick<ProfileAdminNote, 'id' | 'note'>,
): Promise<ProfileAdminNote[]> {
  const answer = await apiClient.post(apiPath`/v2/admin/profile-admin-notes/update/${id}`, { note });
  return extractRecords(answer, 'profileAdminNote') ?? [];
}

export async function deleteProfileAdminNote(
  apiClient: ApiClient,
  { profileAdminNote }: { readonly profileAdminNote: Pick<ProfileAdminNote, 'id'> },
): Promise<boolean> {
  const path = apiPath`/v2/admin/profile-admin-notes/delete/${profileAdminNote.id}`;
  return (await apiClient.delete(path)).status === 'success';
}

// An organisation's books

export function fetchAdminOrgSettings(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<AdminOrgSettings | null> {
  const path = apiPath`/v2/profiles/${slug}/admin-org-settings`;
  return apiClient.getRecord<AdminOrgSettings>(path, 'adminOrgSettings');
}

export async function updateAdminOrgSettings(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: AdminOrgSettings },
): Promise<void> {
  const path = apiPath`/v2/profiles/${slug}/admin-org-settings`;
  await change(`${getProfileThing(slug)}/books`, () => apiClient.post(path, values));
}
