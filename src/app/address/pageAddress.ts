import { findFocusedRoute } from '@react-navigation/native';

import { getScreenRoute } from '@/app/screens/routes';
import { ALL_PSUEDO_CATEGORY_SLUG } from '@/core/vocabulary/genres';
import { DEFAULT_FEED_TYPE } from '@/navigation/paths/feedTypes';
import { customGetStateFromPath } from '@/navigation/paths/getStateFromWebPath';
import type { LinkingConfig } from '@/navigation/paths/linkingConfig';
import { addQuery, getFullWebPathFromRoute, parseWorkDetailRouteName } from '@/navigation/paths/webPaths';
import type { RouteParams } from '@/navigation/routeNames';

interface OpenRoute {
  readonly name: string;
  readonly params?: object;
}

const ALL_WORKS_PATH = `/feed/${DEFAULT_FEED_TYPE}`;

/** When a list was loaded says nothing about what it shows. */
const PASSING_PARAMS = ['refreshedAt', 'refreshKey'];

/**
 * The path to show for a screen: one that leads back to it. The few screens without one come back with the saved state,
 * which "/" restores.
 */
export function getPageAddress({ name, params }: OpenRoute, config: LinkingConfig): string {
  const lasting = Object.entries((params ?? {}) as RouteParams).filter(
    ([param, value]) => value != null && !PASSING_PARAMS.includes(param),
  );
  const route = { routeName: name, params: lasting.length > 0 ? Object.fromEntries(lasting) : undefined };
  const ownPath = `/${name}?${new URLSearchParams(lasting.map(([param, value]) => [param, String(value)]))}`;

  let webPath = getFullWebPathFromRoute(route);
  const { tab, category } = route.params ?? {};
  // The one page whose path doesn't name its tab.
  if (name === 'profile' && tab) webPath = addQuery(webPath, `?tab=${encodeURIComponent(String(tab))}`);
  // "/feed" alone is what the member follows.
  if (category === ALL_PSUEDO_CATEGORY_SLUG) webPath = webPath.replace(/^\/feed(?=\?|$)/, ALL_WORKS_PATH);
  return [webPath, ownPath].find((path) => leadsTo(path, name, config)) ?? '/';
}

function leadsTo(path: string, name: string, config: LinkingConfig): boolean {
  const state = customGetStateFromPath(path, config);
  const found = state && findFocusedRoute(state)?.name;
  if (!found) return false;
  return (
    found === name ||
    getScreenRoute(found)?.screen === getScreenRoute(name)?.screen ||
    parseWorkDetailRouteName(name) !== null || // the list of a work opens it
    (name === 'start' && found === 'start-link')
  );
}
