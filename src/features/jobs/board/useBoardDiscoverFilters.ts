import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getCitySearchParams, parseCityInfo } from '@/domain/places/cities';
import {
  DEFAULT_DISCOVER_FILTERS,
  type DiscoverFilters,
  parseDiscoverFilters,
} from '@/features/discover/filters/discoverFilters';
import type { RouteParams } from '@/navigation/routeNames';

/** Whom the board shows besides jobs: people near the viewer who say which work they look for. */
export function useBoardDiscoverFilters(params: RouteParams): DiscoverFilters {
  const session = useSession();
  const city = isLoggedIn(session) ? parseCityInfo(session.detail.city) : null;
  return parseDiscoverFilters(params, {
    ...DEFAULT_DISCOVER_FILTERS,
    ...getCitySearchParams(city),
    nearYou: true,
    workPreferencesBoost: 1.5,
  });
}
