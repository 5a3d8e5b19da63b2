import { removeFalsyValues } from '@/core/lists';
import { useTrackPageView } from '@/navigation/useTrackPageView';

import type { DiscoverFilters } from '../filters/discoverFilters';

interface DiscoverPage {
  readonly title: string;
  readonly eventType: 'viewedDiscover' | 'viewedFindPeople';
  readonly tab?: string;
}

/** Reports whom the member looks for; the words of a search stay with them. */
export function useTrackDiscoverView({ tab, ...page }: DiscoverPage, filters: DiscoverFilters) {
  const { specialtyId, specialtyName, cityName, lat, lon, country, profileLevels, profileType, search } =
    filters;
  const hasSearch = search && 'true';
  const data = { tab, specialtyId, specialtyName, cityName, lat, lon, country, profileLevels, profileType };
  useTrackPageView({ ...page, contentGroup: 'discover', data: removeFalsyValues({ ...data, hasSearch }) }, [
    specialtyId,
    specialtyName,
    cityName,
    profileLevels,
    profileType,
    search,
    lat,
    lon,
  ]);
}
