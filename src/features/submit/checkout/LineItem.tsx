import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface LineItemProps {
  readonly price: string;
  /** What it would cost otherwise. */
  readonly oldPrice?: string | null;
  readonly isTotal?: boolean;
  readonly children: ReactNode;
}

/** One line of a bill. */
export function LineItem({ price, oldPrice, isTotal, children }: LineItemProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.item}>{children}</View>
      <Text size={14} weight={isTotal ? 600 : undefined}>
        {oldPrice ? (
          <>
            <Text color={colors.mutedText} textDecoration="line-through">
              {oldPrice}
            </Text>
            {'  '}
          </>
        ) : null}
        {price}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 8 },
  item: { flex: 1 },
});
