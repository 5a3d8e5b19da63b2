import type { ApiClient } from '@/core/api/ApiClient';
import { type FetcherResult, useFetcher } from '@/core/requests/useFetcher';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { type CityInfo, getCitySearchParams } from '@/domain/places/cities';
import { PUBLICATION_EDITOR_SPECIALTIES } from '@/domain/specialties/specialties';
import type { ProfileWithWork } from '@/features/profile/lists/profileCollections';

/** Members in and around a city, each with up to two works; without a city, members from anywhere. */
export function useNearbyMembers(city: CityInfo | null): FetcherResult<ProfileWithWork[]> {
  return useFetcher(fetchMembersInCity, city);
}

const fetchMembersInCity = (apiClient: ApiClient, city: CityInfo | null) =>
  fetchNearbyMembers(apiClient, city);

export async function fetchNearbyMembers(
  apiClient: ApiClient,
  city: CityInfo | null,
  reach: object = { maxDistanceMiles: 80, distanceDecayLength: '5mi', distanceOffset: 0 },
): Promise<ProfileWithWork[]> {
  const { cityName, lat, lon, country } = getCitySearchParams(city);
  return apiClient.getRequiredRecords<ProfileWithWork>('/v2/discover/top-profiles', 'profileWithWork', {
    cityName,
    lat,
    lon,
    country,
    ...reach,
    proBoost: 1.1,
    eliteBoost: 1.15,
    notableBoost: 1.3,
    securityLevels: '0,10,20,30',
    excludeOrgs: true,
    excludeSpecialtyNames: PUBLICATION_EDITOR_SPECIALTIES.join(','),
    sensitiveContentDecay: isSensitiveContentProhibitedPlatform() ? 0.2 : undefined,
    workLimit: 2,
    offset: 0,
    limit: 20,
  });
}
