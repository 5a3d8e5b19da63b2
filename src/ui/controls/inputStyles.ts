import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { darkColors, lightColors, type ThemeColors } from '@/ui/theme/palette';
import { fontWeightStyleObjects } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** How far the device's setting may grow a typed text: a line of it still fits the box. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.6;

/** What every boxed control has in common. */
export const inputClassStyles = {
  ...fontWeightStyleObjects[500],
  fontSize: 16,
  height: 48,
  borderWidth: 1,
  paddingVertical: 0,
  paddingHorizontal: 20,
  borderRadius: 10,
} as const satisfies TextStyle;

const getInputClass = (colors: ThemeColors) => ({
  ...inputClassStyles,
  color: colors.fg,
  backgroundColor: colors.inputBg,
  borderColor: colors.inputBorder,
});
const getErrorClass = (colors: ThemeColors) => ({ borderWidth: 2, borderColor: colors.inputError });

const styles = StyleSheet.create({
  inputClassLight: getInputClass(lightColors),
  inputClassDark: getInputClass(darkColors),
  errorClassLight: getErrorClass(lightColors),
  errorClassDark: getErrorClass(darkColors),
});

const { inputClassLight, inputClassDark, errorClassLight, errorClassDark } = styles;

/** The look of a boxed control in the current theme, and what an error adds to it. */
export function useInputStyles(error?: unknown): { box: TextStyle; error: StyleProp<TextStyle> } {
  const isLight = useTheme().theme === 'light';
  return {
    box: isLight ? inputClassLight : inputClassDark,
    error: error ? (isLight ? errorClassLight : errorClassDark) : null,
  };
}
