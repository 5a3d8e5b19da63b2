import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CheckboxOptionCardProps {
  readonly label: string;
  readonly icon: ReactNode;
  readonly selected: boolean;
}

/** One of several answers that may all hold. Its owner decides what a press on it does. */
export function CheckboxOptionCard({ label, icon, selected }: CheckboxOptionCardProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: selected ? colors.invertedBg : colors.panel2 }]}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.icon}>
        {icon}
      </View>
      <Text color={selected ? colors.invertedFg : colors.fg} size={16} style={styles.label} weight={500}>
        {label}
      </Text>
      {selected ? (
        <CheckThinIcon color={colors.invertedFg} size={18} />
      ) : (
        <View style={[styles.box, { borderColor: colors.muted, backgroundColor: colors.panel1 }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', minHeight: 55, borderRadius: 28, paddingRight: 20 },
  icon: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1, paddingVertical: 8, paddingLeft: 5, paddingRight: 12 },
  box: { width: 18, height: 18, borderWidth: 2, borderRadius: 5 },
});
