import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/ui/theme/themes';
import { UnseenText } from '@/ui/theme/UnseenText';

import { getErrorText } from './inputAccessibility';

interface ErrorOutlineProps {
  /** Over a group of controls: what is wrong with it. A single control says so itself. */
  readonly error?: unknown;
  readonly style?: StyleProp<ViewStyle>;
}

/** Marks what it lies over as refused, without moving anything. */
export function ErrorOutline({ error, style }: ErrorOutlineProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.outline, { borderColor: colors.inputError }, style]}>
      {error ? <UnseenText>{getErrorText(error)}</UnseenText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  outline: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: 10,
    pointerEvents: 'none',
  },
});
