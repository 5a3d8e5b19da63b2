import type { RouteParams, ScreenRouteName, TabRouteName, TabScreenRouteName } from './routeNames';

/** The tabs, with the screen of each tab that is a stack of its own. */
const TABS: Readonly<Record<TabRouteName, TabScreenRouteName | null>> = {
  feed: 'feed-screen',
  discover: null,
  jobs: null,
  'get-published': null,
  menu: null,
  'my-profile': 'my-profile-screen',
  'my-org': 'my-org-screen',
};

/**
 * What to ask of the navigators so that a route opens. The navigators find the routes of their own stack by name;
 * for those inside the tab tree they need the way to them.
 */
export function getNavigateTarget(routeName: ScreenRouteName, params?: RouteParams) {
  const wayInTabs = getWayInTabs(routeName, params);
  return wayInTabs ? { name: 'tab-nav-stack', params: wayInTabs } : { name: routeName, params };
}

function getWayInTabs(routeName: ScreenRouteName, params?: RouteParams): object | null {
  if (routeName === 'tab-nav') return { screen: 'tab-nav' };
  if (routeName === 'feed-work-detail') return { screen: routeName, params, initial: false };

  for (const [tab, screen] of Object.entries(TABS)) {
    // Parameters given to a tab are meant for the screen in it.
    if (routeName === screen || (routeName === tab && screen && params)) {
      return { screen: 'tab-nav', params: { screen: tab, params: { screen, params } } };
    }
    if (routeName === tab) return { screen: 'tab-nav', params: { screen: tab, params } };
  }
  return null;
}
