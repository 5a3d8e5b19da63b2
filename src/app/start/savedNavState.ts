import type { InitialState } from '@react-navigation/native';

import { isRecord } from '@/core/errors';

type SavedRoute = InitialState['routes'][number];

/** What a navigation into a nested navigator leaves in the parameters of the route around it. */
const CONSUMED_PARAMS = ['screen', 'params', 'initial', 'merge', 'pop', 'state', 'path'];

/**
 * The screens to come back to, out of what was stored, perhaps by an older version of the app. Null when they make no
 * sense.
 */
export function readNavState(value: unknown): InitialState | null {
  if (!isRecord(value) || !Array.isArray(value.routes)) return null;
  const routes = value.routes.map(readRoute);
  const index = value.index ?? routes.length - 1;
  const isWhole = routes.length > 0 && routes.every((route) => route !== null);
  if (!isWhole || typeof index !== 'number' || !routes[index]) return null;

  return { ...value, index, routes } as InitialState;
}

/**
 * The screens to begin with, for whoever uses the app now: the login may have ended since they were left. What visitors and
 * members both have, such as the terms, leads nowhere without the first screen below it.
 */
export function fitNavState(state: InitialState, isMember: boolean): InitialState | undefined {
  const hasTabs = state.routes.some(({ name }) => name === 'tab-nav-stack');
  if (isMember === hasTabs) return state;
  return isMember ? { routes: [{ name: 'tab-nav-stack' }, ...state.routes] } : undefined;
}

/** What whoever has just logged in or signed up is asked. */
const WAY_IN = ['notifications-prompt', 'finish-profile', 'add-business-profile-logged-out'];

/** Whether these screens were left on the way from the login to the last question. */
export const isSignupUnderWay = ({ routes }: InitialState): boolean =>
  routes.some(({ name }) => WAY_IN.includes(name));

function readRoute(value: unknown): SavedRoute | null {
  if (!isRecord(value) || typeof value.name !== 'string') return null;
  if (value.state === undefined) return value as unknown as SavedRoute;

  const state = readNavState(value.state);
  // The way to a screen that was opened once would be taken again, over the screen that was left.
  const params = Object.entries(isRecord(value.params) ? value.params : {});
  const ownParams = Object.fromEntries(params.filter(([name]) => !CONSUMED_PARAMS.includes(name)));
  return state && ({ ...value, params: ownParams, state } as unknown as SavedRoute);
}
