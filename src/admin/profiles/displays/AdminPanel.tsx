import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

/** The box around what belongs together in the staff's sidebar. */
export function AdminPanel({ children }: { readonly children?: ReactNode }) {
  const { colors } = useTheme();
  const look = { backgroundColor: colors.panel1, borderColor: colors.panel3 };
  return <View style={[styles.panel, look]}>{children}</View>;
}

const styles = StyleSheet.create({ panel: { gap: 8, padding: 10, borderWidth: 1, borderRadius: 8 } });
