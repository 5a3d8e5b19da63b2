import {
  CommonActions,
  type EventArg,
  findFocusedRoute,
  NavigationContext,
  NavigationRouteContext,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { type ContextType, use, useEffect, useEffectEvent } from 'react';

import { navigateToPath } from '@/navigation/paths/navigateToPath';

import {
  getHistoryValue,
  getLastNavigationType,
  type HistoryValue,
  type NavigationType,
  recordNavigate,
  setHistoryValue,
} from './navigationHistory';
import { navigationRef } from './navigationRefs';
import type { RouteParams, RouteRecord } from './routeNames';
import { getNavigateTarget } from './tabRoutes';

export { getLastNavigationType, initRouterHistoryState } from './navigationHistory';
export { linkingRef, navigationRef } from './navigationRefs';

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

interface ScreenEvents {
  /** The member pressed the tab that holds the screen. */
  readonly tabPress: EventArg<'tabPress', true>;
  readonly transitionEnd: EventArg<'transitionEnd', false, { readonly closing: boolean }>;
  readonly beforeRemove: EventArg<'beforeRemove', true>;
}

export interface Router {
  /** Opens a route, or goes back to it when it is open already. */
  readonly navigate: (route: RouteRecord) => void;
  /** Opens a route in the place of the current screen. */
  readonly replace: (route: RouteRecord) => void;
  /** Changes the given parameters of the current screen and leaves the others; null clears one. */
  readonly replaceParams: (params: RouteParams, options?: RouteRecord['options']) => void;
  readonly setParams: (params: RouteParams) => void;
  readonly back: () => void;
  readonly isBackInApp: () => boolean;
  /** A hint that a screen may be opened soon. */
  readonly prefetch: (routeNameOrPath: string) => void;
  readonly getLastNavigationType: () => NavigationType;
  /** A value that stays with this one screen while it is open. */
  readonly getHistoryStateValue: (name: string) => HistoryValue | undefined;
  readonly setHistoryStateValue: (name: string, value: HistoryValue) => void;
  /** Gives the end of the subscription. */
  readonly addListener: <Name extends keyof ScreenEvents>(
    name: Name,
    listener: (event: ScreenEvents[Name]) => void,
  ) => () => void;
  readonly isFocused: () => boolean;
}

const routers = new WeakMap<Navigation, Router>();

/** For what is drawn above the screens: it moves the one in front. */
const rootRouter = createRouter(() => navigationRef.current as Navigation | null);

/** The way to other screens. It stays the same object for the life of a screen. */
export function useRouter(): Router {
  const navigation = use(NavigationContext);
  // A sheet knows its screen's route, but moves what is in front, as everything drawn above the screens.
  if (!navigation || navigation === (navigationRef.current as unknown)) return rootRouter;

  const known = routers.get(navigation);
  if (known) return known; // without a look at the route: its parameters change, and would draw every caller again

  const router = createRouter(() => navigation, use(NavigationRouteContext)?.key);
  routers.set(navigation, router);
  return router;
}

function createRouter(getNavigation: () => Navigation | null, routeKey?: string): Router {
  const dispatch = (action: Parameters<Navigation['dispatch']>[0]) => getNavigation()?.dispatch(action);
  const setParams = (params: RouteParams) =>
    dispatch({ ...CommonActions.setParams(params), ...(routeKey && { source: routeKey }) });

  function navigate({ routeName, params }: RouteRecord) {
    if (routeName === 'root') {
      navigateToPath('/');
      return;
    }
    recordNavigate();
    const target = getNavigateTarget(routeName, params);
    dispatch(CommonActions.navigate(target.name, target.params));
  }

  function replace(route: RouteRecord) {
    const { routeName, params } = route;
    if (routeName === 'root' || getNavigateTarget(routeName).name !== routeName) {
      navigate(route); // there is one tab tree: it is gone back to, never opened a second time
      return;
    }
    recordNavigate();
    const state = getNavigation()?.getState();
    const isOwnStack = routeKey && state?.type === 'stack' && state.routeNames.includes(routeName);
    dispatch({
      ...StackActions.replace(routeName, params),
      // A screen that another one covers replaces itself, not the one above it.
      ...(isOwnStack && { source: routeKey, target: state.key }),
    });
  }

  return {
    navigate,
    replace,
    replaceParams: setParams,
    setParams,
    back: () => {
      const navigation = getNavigation();
      if (navigation?.canGoBack()) navigation.goBack();
    },
    isBackInApp: () => getNavigation()?.canGoBack() ?? false,
    prefetch: () => {}, // a screen loads within a frame
    getLastNavigationType: () => getLastNavigationType(routeKey),
    getHistoryStateValue: (name) => getHistoryValue(routeKey, name),
    setHistoryStateValue: (name, value) => setHistoryValue(routeKey, name, value),
    addListener: (name, listener) => {
      const navigation = getNavigation();
      const owner = name === 'tabPress' ? getTabNavigation(navigation) : navigation;
      return owner?.addListener(name as 'beforeRemove', listener as () => void) ?? (() => {});
    },
    isFocused: () => getNavigation()?.isFocused() ?? false,
  };
}

/** A tab may hold a stack; presses are told to the tab itself. */
function getTabNavigation(navigation: Navigation | null): Navigation | null {
  for (let around = navigation; around; around = around.getParent() ?? null) {
    if ((around.getState() as NavigationState | undefined)?.type === 'tab') return around;
  }
  return navigation;
}

/** Calls `onNav` each time the member moves to another screen. New parameters of the same screen are no move. */
export function NavigationListener({ onNav }: { readonly onNav: () => void }) {
  const navigation = use(NavigationContext);
  const handleNav = useEffectEvent(onNav);

  useEffect(() => {
    const getFrontKey = () => {
      const state = navigationRef.current?.getRootState() ?? navigation?.getState();
      return state && findFocusedRoute(state)?.key;
    };
    const handleState = () => {
      const key = getFrontKey();
      if (key === frontKey) return;
      frontKey = key;
      handleNav();
    };

    let frontKey = getFrontKey();
    // The app's whole navigation, or in a navigator of its own the one around the view.
    return navigationRef.current
      ? navigationRef.current.addListener('state', handleState)
      : navigation?.addListener('state', handleState);
  }, [navigation]);

  return null;
}
