import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native';
import { use } from 'react';

import { getPublisherDashboardRoute } from '@/navigation/routeHelpers';

/** Leaves a form for the dashboard: back to the one that it was opened from, or to one in the form's place. */
export function useReturnToDashboard() {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  return (target: Parameters<typeof getPublisherDashboardRoute>[0]) => {
    const { routeName, params } = getPublisherDashboardRoute(target);
    // Who left the form before its answer came stays where they are.
    navigation?.dispatch({
      ...StackActions.popTo(routeName, params),
      source: route?.key,
      target: navigation.getState()?.key,
    });
  };
}
