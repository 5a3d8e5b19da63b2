import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import type { ExperienceLevel } from '@/core/vocabulary/enums';
import type { Measurements } from '@/domain/measurements/measurements';
import type { CityDetail } from '@/domain/places/citySearch';

import type { Gender, PrivacyLevel, Profile, ProfileContact, ProfileDetail, ProfileSlug } from './profile';
import type { ProfileGoal } from './profileApi';

export interface BasicProfileInfo {
  readonly fullName: string;
  readonly defaultSpecialtyName: string;
  readonly bio: string | null;
  readonly tagline: string | null;
  readonly city: CityDetail | ProfileDetail['city'];
  readonly gender: Gender;
  readonly ctaButtonType: ProfileDetail['ctaButtonType'];
  /** Only staff change it. */
  readonly organizationAccountType?: Profile['organizationAccountType'];
}

export async function updateProfile(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: Partial<BasicProfileInfo> },
): Promise<Profile> {
  const answer = await apiClient.post(apiPath`/v2/profiles/${slug}/basic-info`, values);
  const profile = extractRecord<Profile>(answer, 'profile');
  if (!profile) throw new InvariantError('missing profile after update');
  return profile;
}

export async function updateProfileName(
  apiClient: ApiClient,
  { slug, fullName }: ProfileSlug & { readonly fullName: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/update-name`, { fullName });
}

export async function updateProfileSlug(
  apiClient: ApiClient,
  { slug, newSlug }: ProfileSlug & { readonly newSlug: string },
): Promise<void> {
  const answer = await apiClient.post(apiPath`/v2/profiles/${slug}/update-slug`, { newSlug });
  if (!extractRecord(answer, 'profile')) throw new Error('Expected profile in response');
}

export async function updateProfileDefaultSpecialty(
  apiClient: ApiClient,
  { slug, specialtyName }: ProfileSlug & { readonly specialtyName: string },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/update-default-specialty`, { specialtyName });
}

export async function updateProfileLocation(
  apiClient: ApiClient,
  { slug, city }: ProfileSlug & { readonly city: CityDetail },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/update-location`, { city });
}

export async function updateProfileExperienceLevel(
  apiClient: ApiClient,
  { slug, experienceLevel }: ProfileSlug & { readonly experienceLevel: ExperienceLevel },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/experience-level`, { experienceLevel });
}

/** Null takes the name away; so it does for the contact's name. */
export async function updateProfileBusinessName(
  apiClient: ApiClient,
  { slug, businessName }: ProfileSlug & { readonly businessName: string | null },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/business-name`, { businessName });
}

export async function updateProfileContactName(
  apiClient: ApiClient,
  { slug, contactName }: ProfileSlug & { readonly contactName: string | null },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/contact-name`, { contactName });
}

export async function updateContactInfo(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: Omit<ProfileContact, 'instagramVerified'> },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/contact-info`, values);
}

export async function updateProfilePrivacyLevel(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: { readonly privacyLevel: PrivacyLevel } },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/privacy-level`, values);
}

export async function updateAllowSearchEngines(
  apiClient: ApiClient,
  { slug, values }: ProfileSlug & { readonly values: { readonly allowSearchEngines: boolean } },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/allow-search-engines`, values);
}

export async function updateProfileOver18(
  apiClient: ApiClient,
  { slug, over18 }: ProfileSlug & { readonly over18: boolean },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/over18`, { over18 });
}

export async function updateMeasurements(
  apiClient: ApiClient,
  { slug, measurements }: ProfileSlug & { readonly measurements: Measurements },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/measurements`, measurements);
}

/** A model says that the card is still right. */
export function updateModelLastCheckupDate(
  apiClient: ApiClient,
  { profileSlug }: { readonly profileSlug: string },
) {
  return apiClient.post(apiPath`/v2/profiles/${profileSlug}/measurements-last-checkup-date`);
}

export async function updateProfileGoals(
  apiClient: ApiClient,
  { slug, goals }: ProfileSlug & { readonly goals: readonly ProfileGoal[] },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/goals`, { names: goals });
}

export async function removeProfileHeadshot(
  apiClient: ApiClient,
  { profileId }: { readonly profileId: number },
): Promise<void> {
  await apiClient.post('/v2/remove-profile-headshot', { profileId });
}

/** Staff look at the profile; a rejected member asks for another look. */
export async function submitProfileForReview(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/submit-for-review`);
}
