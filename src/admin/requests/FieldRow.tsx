import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

/** Fields side by side, or below each other on a phone, where they would be too narrow to read. */
export function FieldRow({ children }: { readonly children: ReactNode }) {
  const { isMobile } = useTheme();
  return isMobile ? (
    <View>{children}</View>
  ) : (
    <View style={styles.row}>
      <EvenlySplitRow spacer={15}>{children}</EvenlySplitRow>
    </View>
  );
}

const styles = StyleSheet.create({ row: { zIndex: 1 } });
