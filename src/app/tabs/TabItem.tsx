import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CountBadge } from '@/ui/controls/CountBadge';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import type { Tab } from './tabs';

const INACTIVE_COLOR = getTransparentColor(darkColors.slightlyMuted, 180);

interface TabItemProps {
  readonly tab: Tab;
  readonly isActive: boolean;
  /** What waits in the tab; it shows while the member is elsewhere. */
  readonly badgeCount: number;
  readonly onPress: (tab: Tab) => void;
  readonly onLongPress?: () => void;
  readonly overlay?: ReactNode;
}

export const TabItem = memo(function TabItem(props: TabItemProps) {
  const { tab, isActive, badgeCount, onPress, onLongPress, overlay } = props;
  const Icon = isActive ? tab.activeIcon : tab.icon;
  const color = isActive ? darkColors.fg : INACTIVE_COLOR;
  const label = t(tab.label);
  const hasBadge = badgeCount > 0 && !isActive;

  return (
    <Pressable
      accessibilityLabel={hasBadge ? t('unseenCount', { label, count: badgeCount }) : label}
      accessibilityRole="tab"
      aria-selected={isActive}
      onLongPress={onLongPress}
      onPress={() => onPress(tab)}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        <Icon active={isActive} color={color} size={24} />
        {hasBadge ? (
          <View style={styles.badge}>
            <CountBadge count={badgeCount} size={16} />
          </View>
        ) : null}
      </View>
      <Text color={color} maxFontSizeMultiplier={1.2} numberOfLines={1} size={11} weight={600}>
        {label}
      </Text>
      {overlay}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', gap: 3, paddingTop: 5 },
  pressed: { opacity: 0.6 },
  icon: { height: 24, justifyContent: 'center' },
  badge: { position: 'absolute', top: -4, left: 14, pointerEvents: 'none' },
});
