import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CallInfoRowProps {
  readonly label: ReactNode;
  readonly children?: ReactNode;
}

/** One thing to know about a call, beside its name. */
export function CallInfoRow({ label, children }: CallInfoRowProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        {typeof label === 'string' ? (
          <Text color={colors.semiMuted} lineHeight={1.4} size={14} weight={600}>
            {label}
          </Text>
        ) : (
          label
        )}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { width: 140, paddingRight: 10 },
  content: { flex: 1 },
});
