import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ValuePropItemProps {
  readonly label: string;
  readonly icon: ReactNode;
  readonly description: string;
}

export function ValuePropItem({ label, icon, description }: ValuePropItemProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <Text accessibilityRole="header" color={colors.fg} lineHeight={1.3} size={18} weight={600}>
          {label}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.3} size={14}>
          {description}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  icon: { width: 35, alignItems: 'center' },
  texts: { flex: 1, gap: 6 },
});
