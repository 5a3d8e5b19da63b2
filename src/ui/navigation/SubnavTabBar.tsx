import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

import { IconNavItem, type NavIconProps } from './IconNavItem';

interface SubnavTabBarProps {
  readonly tabWidth?: number;
  readonly isDesktop?: boolean;
  /** `SubnavTabBarItem`s; missing ones are left out. */
  readonly children?: ReactNode;
}

/** The places within a screen, side by side under its title. */
export function SubnavTabBar({ tabWidth, isDesktop, children }: SubnavTabBarProps) {
  const theme = useTheme();
  const isWide = isDesktop ?? theme.isDesktop;
  const tabs = Children.toArray(children);
  if (tabs.length === 0) return null;

  return (
    <View accessibilityRole="tablist" style={isWide ? styles.wideBar : styles.bar}>
      <View style={[styles.line, { backgroundColor: theme.colors.divider }]} />
      <View style={[styles.row, { maxWidth: tabs.length * (tabWidth || (isWide ? 150 : 120)) }]}>{tabs}</View>
    </View>
  );
}

interface SubnavTabBarItemProps extends Pick<
  ComponentProps<typeof IconNavItem>,
  'active' | 'label' | 'iconComponent' | 'route' | 'badgeCount' | 'onPress'
> {
  readonly isDesktop?: boolean;
}

export function SubnavTabBarItem({ active, iconComponent, isDesktop, ...itemProps }: SubnavTabBarItemProps) {
  const theme = useTheme();
  const isWide = Boolean(isDesktop ?? theme.isDesktop);

  return (
    <IconNavItem
      {...itemProps}
      active={active}
      height={isWide ? 50 : 60}
      horizontal={isWide}
      iconComponent={iconComponent ?? BlankIcon}
      iconSize={20}
      showBottomBorder={active}
      textSize={14}
    />
  );
}

/** Keeps the place of an icon, so that the labels line up. */
export function BlankIcon({ size }: NavIconProps) {
  return <View style={{ width: size, height: size }} />;
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center' },
  wideBar: { alignItems: 'flex-start', paddingLeft: 30 },
  line: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 1 },
  row: { flexDirection: 'row', width: '100%' },
});
