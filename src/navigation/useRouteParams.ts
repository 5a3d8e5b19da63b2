import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { use } from 'react';

import { getFullWebPathFromRoute } from '@/navigation/paths/webPaths';

import type { RouteParams } from './routeNames';

export { useRoute };

const NO_PARAMS: RouteParams = {};

/** What the screen was opened with; nothing outside any screen. From a link everything arrives as text. */
export function useRouteParams(): RouteParams {
  return (use(NavigationRouteContext)?.params as RouteParams | undefined) ?? NO_PARAMS;
}

/** The web path of the screen around the calling view; outside any screen, the fallback. */
export function useRoutePath({ fallback }: { readonly fallback: string } = { fallback: '/' }): string {
  const route = use(NavigationRouteContext);
  return route ? getFullWebPathFromRoute({ routeName: route.name, params: route.params }) : fallback;
}
