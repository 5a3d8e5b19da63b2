import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';
import { isApprovedGenre } from '@/core/vocabulary/genres';
import { MAJOR_CITIES } from '@/domain/places/cities';
import { getFindPeopleRoute, getProfileRoute, getWorkSearchRoute } from '@/navigation/routeHelpers';
import type { Router } from '@/navigation/router';

import { DEFAULT_DISCOVER_FILTERS, type DiscoverFilters } from '../filters/discoverFilters';
import type { OmniSearchResult } from './omniSearchResults';
import { recordSearch } from './searchHistory';

/** Leads to what the member chose, and remembers it. */
export function handleSelectedOmniSearchResult(
  apiClient: ApiClient,
  router: Pick<Router, 'navigate'>,
  result: OmniSearchResult,
): void {
  const profile =
    result.type === 'member' ? result.profile : result.type === 'history' ? result.entry.profile : null;
  if (profile) {
    void recordSearch(apiClient, { searchType: 'member', searchedProfileId: profile.id });
    router.navigate(getProfileRoute(profile.slug));
    return;
  }

  if (isPhotoSearch(result)) {
    const query = (result.type === 'history' ? result.entry.query : result.search) ?? '';
    void recordSearch(apiClient, { searchType: 'works', query });
    router.navigate(getWorkSearchRoute({ text: query }, 'omnisearch'));
    return;
  }

  const filters = { ...DEFAULT_DISCOVER_FILTERS, ...getPeopleFilters(result) };
  const query = filters.search || filters.genre;
  void recordSearch(apiClient, {
    searchType: 'members',
    ...(query && { query }),
    ...(filters.cityName && { location: filters.cityName }),
    ...(filters.specialtyName && { specialtyName: filters.specialtyName }),
  });
  router.navigate(getFindPeopleRoute(filters));
}

type PhotoSearch = Extract<OmniSearchResult, { readonly type: 'works' | 'members' | 'history' }>;

function isPhotoSearch(result: OmniSearchResult): result is PhotoSearch {
  return result.type === 'works' || (result.type === 'history' && result.entry.searchType === 'works');
}

function getPeopleFilters(result: OmniSearchResult): Partial<DiscoverFilters> {
  switch (result.type) {
    case 'history': {
      const { query, location, specialtyName } = result.entry;
      return {
        ...(isApprovedGenre(query) ? { genre: query } : { search: query ?? null }),
        ...getCityFilters(location ?? null),
        specialtyName: specialtyName ?? null,
      };
    }
    case 'city':
      return getCityFilters(result.cityName);
    case 'specialty':
      return { specialtyName: result.specialtyName };
    case 'genre':
      return { genre: result.genre };
    case 'members':
      return { search: result.search || null };
    default:
      throw new InvariantError('Search result cannot be "member"');
  }
}

/** The service looks around a place, not for its name. */
function getCityFilters(cityName: string | null): Partial<DiscoverFilters> {
  const city = MAJOR_CITIES.find(({ displayName }) => displayName === cityName);
  return { cityName, ...(city && { lat: city.lat, lon: city.lon, country: city.country }) };
}
