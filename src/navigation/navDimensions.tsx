import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { View } from 'react-native';

import { useAppInsets } from '@/platform/safeArea';

/** A bar of the app's own above all screens; the phone has none. */
const TOP_NAV_HEIGHT = 0;
/** The row with a screen's title and buttons. */
const SUBNAV_HEIGHT = 50;

/** How much of the calling screen lies under the app's own bars. */
export function useNavDimensions() {
  const insets = useAppInsets();
  /** The tab bar with the inset below it; 0 for a screen that is no tab. */
  const bottomNavHeight = use(BottomTabBarHeightContext) ?? 0;
  return { topNavHeight: TOP_NAV_HEIGHT, subnavHeight: SUBNAV_HEIGHT, bottomNavHeight, insets };
}

interface TopNavSpacerProps {
  readonly inset?: boolean;
  readonly nav?: boolean;
  readonly subnav?: boolean;
}

/** Keeps content clear of the bars at the top. */
export function TopNavSpacer({ inset = true, nav = true, subnav = true }: TopNavSpacerProps) {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const height = (inset ? insets.top : 0) + (nav ? topNavHeight : 0) + (subnav ? subnavHeight : 0);
  return <View style={{ height }} />;
}

interface BottomNavSpacerProps {
  readonly inset?: boolean;
  readonly nav?: boolean;
}

/** Keeps content clear of the tab bar. */
export function BottomNavSpacer({ inset = true, nav = true }: BottomNavSpacerProps) {
  const { insets, bottomNavHeight } = useNavDimensions();
  return <View style={{ height: (inset ? insets.bottom : 0) + (nav ? bottomNavHeight : 0) }} />;
}

/** How many views on each screen need the room of the tab bar. */
const hidingCounts = new WeakMap<object, number>();

/** Hides the tab bar while the calling view is there; a sheet needs the room. */
export function useHideNav({ enabled = true }: { readonly enabled?: boolean } = {}) {
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (!enabled || !navigation) return undefined;
    // The tab itself may be the screen, or the screen around it.
    const owners = [navigation, navigation.getParent()].filter((owner) => owner !== undefined);
    const count = (step: 1 | -1) =>
      owners.forEach((owner) => {
        const hidingCount = (hidingCounts.get(owner) ?? 0) + step;
        hidingCounts.set(owner, hidingCount);
        const tabBarVisible = hidingCount > 0 ? false : null;
        try {
          owner.setOptions({ tabBarVisible });
        } catch {
          // The root of the navigation has no options.
        }
      });

    count(1);
    return () => count(-1);
  }, [enabled, navigation]);
}
