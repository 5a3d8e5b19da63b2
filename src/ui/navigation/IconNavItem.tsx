import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { RouteRecord } from '@/navigation/routeNames';
import { CountBadge } from '@/ui/controls/CountBadge';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Link } from './Link';

export interface NavIconProps {
  readonly size?: number;
  readonly color?: string;
  readonly active?: boolean;
}

interface IconNavItemProps {
  readonly active?: boolean;
  readonly label: string;
  readonly iconComponent?: ComponentType<NavIconProps> | null;
  readonly iconSize?: number;
  readonly textSize?: number;
  readonly height?: number;
  /** Underlines the item while it is active. */
  readonly showBottomBorder?: boolean;
  readonly route?: (RouteRecord & { readonly replace?: boolean }) | null;
  /** Shows while the item is not active. */
  readonly badgeCount?: number | null;
  /** The icon beside the label. */
  readonly horizontal?: boolean;
  readonly extraContent?: ReactNode;
  readonly onPress?: () => void;
}

/** One place among several that the member can go to. */
export function IconNavItem(props: IconNavItemProps) {
  const { active, label, badgeCount, route, extraContent, onPress } = props;
  const access = {
    accessibilityRole: 'tab',
    accessibilityLabel: badgeCount && !active ? t('unseenCount', { label, count: badgeCount }) : label,
    'aria-selected': Boolean(active),
  } as const;

  return (
    <View style={styles.cell}>
      {route ? (
        <Link {...route} {...access} onPress={onPress}>
          <ItemBody {...props} />
        </Link>
      ) : onPress ? (
        <Pressable {...access} onPress={() => onPress()}>
          <ItemBody {...props} />
        </Pressable>
      ) : (
        <ItemBody {...props} />
      )}
      {extraContent}
    </View>
  );
}

function ItemBody({
  active,
  label,
  iconComponent: Icon,
  iconSize = 24,
  textSize = 11,
  height,
  showBottomBorder,
  badgeCount,
  horizontal,
}: IconNavItemProps) {
  const { colors } = useTheme();
  const color = active ? colors.fg : colors.semiMuted;
  const badge =
    badgeCount && !active ? (
      <View style={[styles.badge, { right: horizontal ? -15 : -6 }]}>
        <CountBadge count={badgeCount} size={16} />
      </View>
    ) : null;
  const borderBottomColor = showBottomBorder && active ? colors.fg : colors.transparent;

  return (
    <View style={[styles.body, horizontal && styles.horizontal, { height, borderBottomColor }]}>
      <View>
        {Icon ? <Icon active={active} color={color} size={iconSize} /> : null}
        {horizontal ? null : badge}
      </View>
      <View style={horizontal ? styles.sideGap : styles.gap} />
      <View>
        <Text
          center
          color={color}
          maxFontSizeMultiplier={1.2} // each has its share of the row
          numberOfLines={1}
          size={textSize}
          weight={500}
        >
          {label}
        </Text>
        {horizontal ? badge : null}
      </View>
      <View style={styles.end} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  body: { alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1 },
  horizontal: { flexDirection: 'row' },
  sideGap: { width: 8 },
  gap: { height: 4 },
  end: { height: 2 },
  badge: { position: 'absolute', top: -4, pointerEvents: 'none' },
});
