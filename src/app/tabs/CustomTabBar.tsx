import { BottomTabBarHeightCallbackContext, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { use, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { AdminModeToggleButton } from '@/admin/moderation/AdminModeToggleButton';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { useIsJobsLaunched } from '@/features/jobs/useIsJobsLaunched';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { useUnseenNotificationCounts } from '@/member/news/useUnseenNotificationCounts';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import type { TabRouteName } from '@/navigation/routeNames';
import { impact } from '@/platform/haptics';
import { useToggleState } from '@/ui/controls/useToggleState';

import { StaffQuickMenu } from './StaffQuickMenu';
import { TabItem } from './TabItem';
import { type Tab, tabs } from './tabs';

const BAR_HEIGHT = 50;

/** Set by a screen that needs the whole height. */
interface HideableTabOptions {
  readonly tabBarVisible?: boolean | null;
}

/** The member's places, always at hand at the bottom. The screens run under it. */
export function CustomTabBar(props: BottomTabBarProps) {
  const { state, descriptors, insets } = props;
  const height = BAR_HEIGHT + insets.bottom;
  const reportHeight = use(BottomTabBarHeightCallbackContext);
  useLayoutEffect(() => reportHeight?.(height), [reportHeight, height]);

  const options = descriptors[state.routes[state.index]!.key]!.options as HideableTabOptions;
  if (options.tabBarVisible === false) return null;

  return (
    <View accessibilityRole="tablist" style={[styles.bar, { height, paddingBottom: insets.bottom }]}>
      <TabItems {...props} />
    </View>
  );
}

function TabItems({ state, navigation }: BottomTabBarProps) {
  const isStaff = isStaffAdmin(useSession());
  const [isMenuOpen, , openMenu, closeMenu] = useToggleState(false);
  const isJobsLaunched = useIsJobsLaunched();
  const badges = useTabBadges();
  const focused = state.routes[state.index]!;

  function press({ name, getRefreshParams }: Tab) {
    const route = state.routes.find((candidate) => candidate.name === name)!;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (event.defaultPrevented) return;

    const isAgain = route.key === focused.key;
    if (isAgain && !getRefreshParams) return;
    const params = isAgain ? getRefreshParams!(Date.now()) : route.params;
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
  }

  function openStaffMenu() {
    impact();
    openMenu();
  }

  return (
    <>
      {tabs.map((tab) =>
        tab.name === 'jobs' && !isJobsLaunched ? null : (
          <TabItem
            badgeCount={badges[tab.name] ?? 0}
            isActive={tab.name === focused.name}
            key={tab.name}
            onLongPress={isStaff && tab.name === 'menu' ? openStaffMenu : undefined}
            onPress={press}
            overlay={isStaff && tab.name === 'menu' ? <AdminModeMark /> : null}
            tab={tab}
          />
        ),
      )}
      {isMenuOpen ? <StaffQuickMenu onClose={closeMenu} /> : null}
    </>
  );
}

/** Reminds staff that their tools are on. */
function AdminModeMark() {
  const [adminMode] = useAdminModeToggle();
  if (!adminMode) return null;
  return (
    <View style={styles.mark}>
      <AdminModeToggleButton size={28} />
    </View>
  );
}

function useTabBadges(): Partial<Record<TabRouteName, number>> {
  const session = useSession();
  const sessionSlug = getViewerProfile(session)?.slug ?? null;
  const notifCtx = useNotificationContext(sessionSlug);
  const counts = useUnseenNotificationCounts({ notifCtx, sessionSlug });
  return { jobs: counts.totalUnseenJobPostCount, 'get-published': counts.totalUnseenSubmissionCount };
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    backgroundColor: '#000000',
  },
  mark: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: 3, pointerEvents: 'none' },
});
