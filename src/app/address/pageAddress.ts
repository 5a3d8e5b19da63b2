import { findFocusedRoute } from '@react-navigation/native';

import { getScreenRoute } from '@/app/screens/routes';
import { customGetStateFromPath } from '@/navigation/paths/getStateFromWebPath';
import type { LinkingConfig } from '@/navigation/paths/linkingConfig';
import { getFullWebPathFromRoute, parseWorkDetailRouteName } from '@/navigation/paths/webPaths';
import type { RouteParams } from '@/navigation/routeNames';

interface OpenRoute {
  readonly name: string;
  readonly params?: object;
}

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

  const webPath = getFullWebPathFromRoute(route);
  const { tab } = route.params ?? {};
  // The one page whose path doesn't name its tab.
  const paths = [
    name === 'profile' && tab ? `${webPath}?tab=${encodeURIComponent(String(tab))}` : webPath,
    ownPath,
  ];
  return paths.find((path) => leadsTo(path, name, config)) ?? '/';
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
