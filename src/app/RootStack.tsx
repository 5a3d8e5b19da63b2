/*
 * Builds the root navigator, whose screens are a member's or a visitor's. Both lists are made once
 * as the module loads, and RootStack picks one on each render. Because a single navigator stays
 * mounted through the switch, a route that is in both lists can stay open over a login or logout.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { Dimensions } from 'react-native';

import { loggedInRoutes, loggedOutRoutes } from '@/app/screens/routes';
import { declareScreens, layOutScreen, layOverTabs, useScreenOptions } from '@/app/screens/screenStack';
import { TabStackNav } from '@/app/tabs/TabNav';
import { VisitorRoutes } from '@/navigation/useMayOpen';

const Stack = createStackNavigator();

const visitorScreens = declareScreens(loggedOutRoutes, Stack.Screen);
/**
 * RootStack hands these names down to the screens for a visitor; a member gets null in their
 * place.
 */
const visitorRoutes = Object.keys(loggedOutRoutes);
const memberScreens = [
  <Stack.Screen getComponent={() => TabStackNav} key="tab-nav-stack" name="tab-nav-stack" />,
  ...declareScreens(loggedInRoutes, Stack.Screen),
];

// A swipe back may begin anywhere.
const gestureResponseDistance = Dimensions.get('window').width;

/** A visitor's screens, or a member's. Those that both have stay open when one becomes the other. */
export function RootStack({ isMember }: { readonly isMember: boolean }) {
  const screenOptions = useScreenOptions();
  return (
    <VisitorRoutes value={isMember ? null : visitorRoutes}>
      <Stack.Navigator
        screenLayout={layOutScreen}
        screenOptions={{ ...screenOptions, gestureResponseDistance }}
        UNSTABLE_router={layOverTabs}
      >
        {isMember ? memberScreens : visitorScreens}
      </Stack.Navigator>
    </VisitorRoutes>
  );
}
