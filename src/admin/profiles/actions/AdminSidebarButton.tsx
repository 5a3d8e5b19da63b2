import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { RouteRecord } from '@/navigation/routeNames';
import type { IconProps } from '@/ui/icons/iconProps';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AdminSidebarButtonProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
  readonly color?: string;
  readonly disabled?: boolean;
  /** Where a press leads; without it, a press does something. */
  readonly route?: RouteRecord;
  readonly onPress?: () => unknown;
}

/** One cell of the staff's grid of actions, half as wide as the grid. */
export function AdminSidebarButton(props: AdminSidebarButtonProps) {
  const { icon: Icon, label, disabled = false, route, onPress } = props;
  const { colors } = useTheme();
  const color = props.color ?? colors.fg;
  const content = (
    <View style={[styles.row, disabled && styles.off]}>
      <Icon color={color} size={18} />
      <Text color={color} size={13} style={styles.label}>
        {label}
      </Text>
    </View>
  );
  if (route && !disabled) {
    return (
      <Link {...route} style={styles.cell}>
        {content}
      </Link>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => void onPress?.()}
      style={styles.cell}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { width: '50%', minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 6 },
  off: { opacity: 0.5 },
  label: { flexShrink: 1 },
});
