import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** A keyword with an X. Whoever draws it makes it pressable. */
export function ContentCategoryPill({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.pill, { backgroundColor: colors.panel3 }]}>
      <Text size={12}>{children}</Text>
      <XThinIcon color={colors.fg} size={10} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 12,
  },
});
