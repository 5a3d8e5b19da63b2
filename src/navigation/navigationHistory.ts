import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRefs';

type AnyState = NavigationState | PartialState<NavigationState>;

/** "pop" tells of a way back to an earlier screen, "push" of any other move. */
export type NavigationType = 'push' | 'pop';
export type HistoryValue = string | number;

// Both are kept by route key, that is for one instance of a screen.
const typesByKey = new Map<string, NavigationType>();
const valuesByKey = new Map<string, Map<string, HistoryValue>>();
let lastKey: string | undefined;

export function initRouterHistoryState() {
  typesByKey.clear();
  valuesByKey.clear();
  lastKey = undefined;
}

/** Notes how the navigation came to the state that it has now; called after each change. */
export function recordNavigationState(state: AnyState) {
  const key = findFocusedRoute(state)?.key;
  if (!key) return;

  typesByKey.set(key, getMoveTo(key, state));
  lastKey = key;

  const openKeys = new Set(listKeys(state, false));
  for (const map of [typesByKey, valuesByKey]) {
    for (const known of map.keys()) if (!openKeys.has(known)) map.delete(known);
  }
}

/** A screen that is asked to show something new was not gone back to, even when it stays the same screen. */
export function recordNavigate() {
  if (lastKey) typesByKey.set(lastKey, 'push');
}

/** How the member last came to a screen; without a key, to the one in front. */
export function getLastNavigationType(routeKey?: string): NavigationType {
  // The screen that shows now may ask before its arrival has been noted.
  const state = navigationRef.current?.getRootState();
  const frontKey = state && findFocusedRoute(state)?.key;
  const key = routeKey ?? frontKey;
  if (!key) return 'push';
  return key === frontKey ? getMoveTo(key, state!) : (typesByKey.get(key) ?? 'push');
}

export function getHistoryValue(routeKey: string | undefined, name: string): HistoryValue | undefined {
  return valuesByKey.get(routeKey ?? getFrontKey())?.get(name);
}

export function setHistoryValue(routeKey: string | undefined, name: string, value: HistoryValue) {
  const key = routeKey ?? getFrontKey();
  let values = valuesByKey.get(key);
  if (!values) valuesByKey.set(key, (values = new Map<string, HistoryValue>()));
  values.set(name, value);
}

function getFrontKey(): string {
  return navigationRef.current?.getCurrentRoute()?.key ?? '';
}

function getMoveTo(key: string, state: AnyState): NavigationType {
  const known = typesByKey.get(key);
  if (key === lastKey || !known) return known ?? 'push';
  return lastKey && !listKeys(state, true).includes(lastKey) ? 'pop' : 'push';
}

/** The keys of all open screens, or only of those that the back button can still reach. */
function listKeys(state: AnyState, onlyReachable: boolean): string[] {
  const visited = state.type === 'tab' && onlyReachable ? getVisitedTabs(state) : null;
  return state.routes.flatMap((route) => {
    if (!route.key || (visited && !visited.has(route.key))) return [];
    return [route.key, ...(route.state ? listKeys(route.state, onlyReachable) : [])];
  });
}

function getVisitedTabs(state: AnyState): Set<string> {
  const history = (state.history ?? []) as readonly { readonly key?: string }[];
  return new Set(history.flatMap(({ key }) => key ?? []));
}
