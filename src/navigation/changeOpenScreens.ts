import { CommonActions, type NavigationState } from '@react-navigation/native';

import { navigationRef } from './navigationRefs';
import type { RouteParams } from './routeNames';

interface OpenRoute {
  readonly key?: string;
  readonly name: string;
  readonly params?: object;
  readonly state?: OpenState;
}

interface OpenState {
  readonly index?: number;
  readonly routes: readonly OpenRoute[];
}

interface OpenScreen {
  readonly name: string;
  readonly params: RouteParams;
}

/** The parameters that a screen has from now on; null closes it. */
type ScreenChange = (screen: OpenScreen) => RouteParams | null;

/**
 * Changes screens wherever they are open, also below the one in front: what is gone should not be gone back to. The last one
 * of a stack stays open.
 */
export function changeOpenScreens(change: ScreenChange): void {
  const navigation = navigationRef.current;
  const state = navigation?.getRootState();
  if (!navigation || !state) return;
  const changed = changeState(state, change);
  if (changed === state) return;
  navigation.dispatch({ ...CommonActions.reset(changed as NavigationState), target: state.key });
}

/** The same state where nothing changes. */
export function changeState(state: OpenState, change: ScreenChange): OpenState {
  const routes = state.routes.flatMap((route) => changeRoute(route, change) ?? []);
  const isSame =
    routes.length === state.routes.length && routes.every((route, index) => route === state.routes[index]);
  if (isSame || routes.length === 0) return state;
  const last = routes.length - 1;
  return { ...state, routes, index: Math.min(state.index ?? last, last) };
}

function changeRoute(route: OpenRoute, change: ScreenChange): OpenRoute | null {
  const before = (route.params ?? {}) as RouteParams;
  const params = change({ name: route.name, params: before });
  if (!params) return null;
  const inner = route.state && changeState(route.state, change);
  if (params === before && inner === route.state) return route;
  return { ...route, ...(params !== before && { params }), ...(inner && { state: inner }) };
}
