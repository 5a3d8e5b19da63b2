import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface TipItemProps {
  readonly num: number;
  readonly title: string;
  readonly children: ReactNode;
}

export function TipItem({ num, title, children }: TipItemProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.number, { backgroundColor: colors.tips }]}>
        <Text color="#000000" size={12} weight={600}>
          {num}
        </Text>
      </View>
      <View style={styles.words}>
        <Text size={16} weight={600}>
          {title}
        </Text>
        {typeof children === 'string' ? <TipText>{children}</TipText> : children}
      </View>
    </View>
  );
}

export function TipText({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  number: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 5 },
});
