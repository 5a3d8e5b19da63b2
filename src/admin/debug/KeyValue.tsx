import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** A value as text below its name; null for one that isn't there. */
export function KeyValue({ label, value }: { readonly label: string; readonly value: unknown }) {
  const { colors } = useTheme();
  return (
    <View style={styles.block}>
      <Text color={colors.mutedText} size={12}>
        {label}
      </Text>
      <Text lineHeight={1.3} selectable size={14}>
        {String((value ?? null) as string | null)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 2 } });
