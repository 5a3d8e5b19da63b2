import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { enableScreens } from 'react-native-screens';

import { tabTreeRoutes } from '@/app/screens/routes';
import {
  CARD_STYLE,
  declareScreens,
  goBackToOpenScreens,
  layOutScreen,
  useScreenOptions,
} from '@/app/screens/screenStack';
import type { TabScreenRouteName } from '@/navigation/routeNames';

import { CustomTabBar } from './CustomTabBar';

enableScreens(); // in a browser too, a tab that the member left is out of reach

const TabStack = createStackNavigator();
const Tabs = createBottomTabNavigator();

const { discover, jobs, 'get-published': getPublished, menu, 'feed-work-detail': workDetail } = tabTreeRoutes;
const screensAboveTabs = declareScreens({ 'feed-work-detail': workDetail }, TabStack.Screen);
const plainTabs = declareScreens({ discover, jobs, 'get-published': getPublished, menu }, Tabs.Screen);

/** The tabs, and the work that opens above them out of the feed. */
export function TabStackNav() {
  const screenOptions = useScreenOptions();
  return (
    <TabStack.Navigator
      screenLayout={layOutScreen}
      screenOptions={{
        ...screenOptions,
        cardOverlayEnabled: true,
        cardStyle: { ...CARD_STYLE, backgroundColor: 'transparent' },
      }}
      UNSTABLE_router={goBackToOpenScreens}
    >
      <TabStack.Screen component={TabNav} name="tab-nav" />
      {screensAboveTabs}
    </TabStack.Navigator>
  );
}

export const FeedNav = createTabOfOneScreen('feed-screen');
export const MyProfileNav = createTabOfOneScreen('my-profile-screen');
export const MyOrgNav = createTabOfOneScreen('my-org-screen');

/** Each tab's screen is made when the member first goes there, and stays. */
export function TabNav() {
  return (
    <Tabs.Navigator
      backBehavior="history"
      screenLayout={layOutScreen}
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <CustomTabBar {...props} />}
    >
      <Tabs.Screen component={FeedNav} name="feed" />
      {plainTabs}
      <Tabs.Screen component={MyProfileNav} name="my-profile" />
      <Tabs.Screen component={MyOrgNav} name="my-org" />
    </Tabs.Navigator>
  );
}

function createTabOfOneScreen(name: TabScreenRouteName) {
  const Stack = createStackNavigator();
  const screens = declareScreens({ [name]: tabTreeRoutes[name] }, Stack.Screen);

  return function TabOfOneScreen() {
    return (
      <Stack.Navigator
        screenLayout={layOutScreen}
        screenOptions={{ headerShown: false, cardStyle: CARD_STYLE, animation: 'none' }}
        UNSTABLE_router={goBackToOpenScreens}
      >
        {screens}
      </Stack.Navigator>
    );
  };
}
