import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { Profile, ProfileModelDigital } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';

export const MODEL = 'odetteverhaeghen';

/** Members of the stand-in's world who put names and pictures to the test. */
const MEMBERS = [
  'mirelapetrosian',
  MODEL,
  'maximilianaconstanzadelafuente',
  'roswithaengelhornig',
  'pietvandersluys',
  'juniperokaforlindh',
];

export const SPECIALTIES = [
  'Photographer',
  'Model',
  'Makeup Artist',
  'Hair Stylist',
  'Wardrobe Stylist',
  'Retoucher',
  'Creative Director',
  'Set Designer',
  'Casting Director',
  'Fashion Designer',
  'Producer',
];

export async function findSpecialties(text: string): Promise<string[]> {
  return SPECIALTIES.filter((name) => name.toLowerCase().includes(text.trim().toLowerCase()));
}

export function fetchMembers(apiClient: ApiClient): Promise<Profile[]> {
  return Promise.all(
    MEMBERS.map((slug) => apiClient.getRequiredRecord<Profile>(apiPath`/v2/profiles/${slug}`, 'profile')),
  );
}

export function fetchWorks(apiClient: ApiClient): Promise<Work[]> {
  return apiClient.getRequiredRecords<Work>('/v2/works/feedV2', 'work', { offset: 0, limit: 8 });
}

export function fetchDigitals(apiClient: ApiClient): Promise<ProfileModelDigital[]> {
  const path = apiPath`/v2/profiles/${MODEL}/model-digitals`;
  return apiClient.getRequiredRecords<ProfileModelDigital>(path, 'profileModelDigital');
}
