import type { ApiClient } from '@/core/api/ApiClient';
import { type FetcherResult, useFetcher } from '@/core/requests/useFetcher';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { type CityInfo, getCitySearchParams } from '@/domain/places/cities';
import type { ProfileWithWork } from '@/domain/profile/profileCollections';

import { searchProfiles } from './searchProfiles';

/** Members in and around a city, each with up to two works; without a city, members from anywhere. */
export function useNearbyMembers(city: CityInfo | null): FetcherResult<readonly ProfileWithWork[]> {
  return useFetcher(fetchMembersInCity, city);
}

async function fetchMembersInCity(apiClient: ApiClient, city: CityInfo | null) {
  const { data } = await searchProfiles(apiClient, {
    ...getCitySearchParams(city),
    nearYou: null, // the city itself, not a day's journey around it
    sensitiveContentDecay: isSensitiveContentProhibitedPlatform() ? 0.2 : null,
    excludeSensitiveContent: isSensitiveContentProhibitedPlatform(),
    workLimit: 2,
    offset: 0,
    limit: 20,
  });
  return data;
}
