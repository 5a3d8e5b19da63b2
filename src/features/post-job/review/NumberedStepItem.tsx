import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NumberedStepItemProps {
  readonly iconComponent: ComponentType<IconProps>;
  /** Moves an icon whose weight lies beside its middle. */
  readonly iconTop?: number;
  readonly iconLeft?: number;
  readonly title: string;
}

export function NumberedStepItem(props: NumberedStepItemProps) {
  const { iconComponent: Icon, iconTop = 0, iconLeft = 0, title } = props;
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.badge, { backgroundColor: colors.panel1 }]}>
        <View style={{ top: iconTop, left: iconLeft }}>
          <Icon color={colors.fg} size={20} />
        </View>
      </View>
      <Text color={colors.slightlyMuted} size={15} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, marginBottom: 15 },
  badge: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center', borderRadius: 21 },
  title: { flex: 1 },
});
