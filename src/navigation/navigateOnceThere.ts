import { CommonActions } from '@react-navigation/native';

import { recordNavigate } from './navigationHistory';
import { navigationRef } from './navigationRefs';
import type { RouteParams, ScreenRouteName } from './routeNames';

/**
 * Opens a screen as soon as the app has it: a visitor who becomes a member gets other screens, and until those are in
 * use the way to one of them leads nowhere.
 */
export function navigateOnceThere(name: ScreenRouteName, params?: RouteParams) {
  const navigation = navigationRef.current;
  const isThere = () => navigation?.getRootState()?.routeNames.includes(name);
  const open = () => {
    recordNavigate();
    navigation?.dispatch(CommonActions.navigate(name, params));
  };
  if (isThere()) {
    open();
    return;
  }
  const end = navigation?.addListener('state', () => {
    if (!isThere()) return;
    end?.();
    open();
  });
}
