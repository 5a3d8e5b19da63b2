import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  RouteProp,
  Router,
} from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactElement } from 'react';
import { Easing } from 'react-native';

import { useReducedMotion } from '@/platform/motion';

import { CoveredScreen } from './CoveredScreen';
import { getRouteIdentity, getRouteSubject, getScreenRoute, type ScreenRoute } from './routes';
import { ScreenArea } from './ScreenArea';
import { ScreenBoundary } from './ScreenBoundary';
import { getScreen } from './screens';
import { StaffScreen } from './StaffScreen';

const timing = (duration: number) =>
  ({ animation: 'timing', config: { duration, easing: Easing.out(Easing.poly(4)) } }) as const;

/** In a browser, cards grow with their content; ours scroll by themselves. */
export const CARD_STYLE = { flex: 1 } as const;

const movingScreens: StackNavigationOptions = {
  headerShown: false,
  cardStyle: CARD_STYLE,
  animation: 'fade_from_right',
  transitionSpec: { open: timing(250), close: timing(180) },
};
const stillScreens: StackNavigationOptions = { ...movingScreens, animation: 'none' };

/** Screens draw their own headers. They come quickly, leave more quickly still, and don't move for who wants it so. */
export function useScreenOptions(): StackNavigationOptions {
  return useReducedMotion() ? stillScreens : movingScreens;
}

type Params = Readonly<Record<string, unknown>>;
type DeclaredScreen = ComponentType<{
  readonly name: string;
  readonly options?: object;
  readonly getId?: (route: { readonly params?: Params }) => string;
  readonly getComponent: () => ComponentType;
}>;

/** Declares the routes of a table for a navigator. Done once: a navigator compares what it is given. */
export function declareScreens(routes: Readonly<Record<string, ScreenRoute>>, Screen: unknown) {
  const RouteScreen = Screen as DeclaredScreen;
  return Object.entries(routes).map(([name, route]) => (
    <RouteScreen
      getComponent={() => getScreen(route.screen)}
      getId={route.identity && (({ params }) => getRouteIdentity(route, params))}
      key={name}
      name={name}
      options={route.options}
    />
  ));
}

/** Stands around every screen: one that fails takes no other with it, and one that turns to a new subject starts anew. */
export function layOutScreen({
  route,
  children,
}: {
  readonly route: RouteProp<ParamListBase>;
  readonly children: ReactElement;
}) {
  const declared = getScreenRoute(route.name);
  return (
    <ScreenArea>
      {declared ? (
        <CoveredScreen>
          <ScreenBoundary key={getRouteSubject(declared, route.params as Params)}>
            {declared.isStaffOnly ? <StaffScreen>{children}</StaffScreen> : children}
          </ScreenBoundary>
        </CoveredScreen>
      ) : (
        children
      )}
    </ScreenArea>
  );
}

/** Opening a route that is open already goes back to it, wherever the wish comes from; it would be moved to the top. */
export function goBackToOpenScreens<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      original.getStateForAction(
        state,
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
        options,
      ),
  };
}
