import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface InfoRowProps {
  readonly label: string;
  readonly value: string | null | undefined;
}

/** A fact that can't be changed here. */
export function InfoRow({ label, value }: InfoRowProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <Text color={colors.muted} size={15}>
        {label}
      </Text>
      <Text align="right" size={15} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  value: { flex: 1 },
});
