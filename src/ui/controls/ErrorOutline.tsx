import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

/** Marks what it lies over as refused, without moving anything. */
export function ErrorOutline({ style }: { readonly style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  return <View style={[styles.outline, { borderColor: colors.inputError }, style]} />;
}

const styles = StyleSheet.create({
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 10,
    pointerEvents: 'none',
  },
});
