import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';

import { SidebarDesktop, SidebarMobile } from './SidebarPanel';

/** A wider window has room for the panel beside the screen. */
const LARGEST_OVERLAY_WIDTH = 1150;

interface SidebarPlaceProps {
  /** What staff see and do with the thing on the screen. */
  readonly renderSidebarContent: () => ReactNode;
}

interface AdminSidebarClientProps extends SidebarPlaceProps {
  /** The screen. It stays as it is while the panel comes and goes. */
  readonly children: ReactNode;
}

/** Adds the staff's panel to a screen while admin mode is on. */
export function AdminSidebar({ renderSidebarContent, children }: AdminSidebarClientProps) {
  const [isAdminMode] = useAdminModeToggle();
  return (
    <View style={styles.frame}>
      <View style={styles.screen}>{children}</View>
      {isAdminMode ? <SidebarPlace renderSidebarContent={renderSidebarContent} /> : null}
    </View>
  );
}

function SidebarPlace(props: SidebarPlaceProps) {
  const isWide = useWindowDimensions().width > LARGEST_OVERLAY_WIDTH;
  return isWide ? <SidebarDesktop {...props} /> : <SidebarMobile {...props} />;
}

const styles = StyleSheet.create({ frame: { flex: 1, flexDirection: 'row' }, screen: { flex: 1 } });
