import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ExampleProps {
  readonly name: string;
  /** Lays several small things side by side. */
  readonly inRow?: boolean;
  readonly children: ReactNode;
}

/** One control or one state of it, with its name above. */
export function Example({ name, inRow, children }: ExampleProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.example}>
      <Text color={colors.muted} size={12}>
        {name}
      </Text>
      <View style={inRow ? styles.row : null}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  example: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
