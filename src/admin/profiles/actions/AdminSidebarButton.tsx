import type { ComponentType, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { RouteRecord } from '@/navigation/routeNames';
import type { IconProps } from '@/ui/icons/iconProps';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export interface AdminSidebarButtonProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
  readonly color?: string;
  readonly disabled?: boolean;
  /** Where a press leads; without it, a press does something. */
  readonly route?: RouteRecord;
  readonly onPress?: () => unknown;
}

/** One cell of the staff's grid of actions, half as wide as the grid. */
export function AdminSidebarButton({ icon: Icon, label, color, ...action }: AdminSidebarButtonProps) {
  const { colors } = useTheme();
  const shownColor = color ?? colors.fg;
  return (
    <ActionCell {...action} style={styles.cell}>
      <View style={[styles.row, action.disabled && styles.off]}>
        <Icon color={shownColor} size={18} />
        <Text color={shownColor} size={13} style={styles.label}>
          {label}
        </Text>
      </View>
    </ActionCell>
  );
}

interface ActionCellProps extends Pick<AdminSidebarButtonProps, 'disabled' | 'route' | 'onPress'> {
  readonly style: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

export function ActionCell({ disabled = false, route, onPress, ...view }: ActionCellProps) {
  return route && !disabled ? (
    <Link {...route} {...view} />
  ) : (
    <Pressable accessibilityRole="button" disabled={disabled} onPress={() => void onPress?.()} {...view} />
  );
}

const styles = StyleSheet.create({
  cell: { width: '50%', minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 6 },
  off: { opacity: 0.5 },
  label: { flexShrink: 1 },
});
