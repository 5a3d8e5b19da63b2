import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

interface FormPanelProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The plain ground on which a form's fields stand. */
export function FormPanel({ style, children }: FormPanelProps) {
  const { colors } = useTheme();
  return <View style={[styles.panel, { backgroundColor: colors.bg }, style]}>{children}</View>;
}

const styles = StyleSheet.create({ panel: { paddingHorizontal: 10, paddingVertical: 20 } });
