/*
 * Draws a multiline text field whose content lives in the `unsent` store and not in component
 * state. Typing goes out through `unsent.set` and comes back through `useUnsentText`, so text set
 * elsewhere shows up here too. The caller's props are spread first, so a `value`, `onChangeText`
 * or `style` passed in gives way to the ones set here.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { type UnsentText, useUnsentText } from '@/core/storage/unsent';
import { growWithText } from '@/platform/growWithText';
import { MAX_FONT_SIZE_MULTIPLIER } from '@/ui/controls/inputStyles';
import { fontWeightStyleObjects } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The input of a message of one line; it grows with its text. */
const MESSAGE_BAR_HEIGHT = 40;

const LINE_HEIGHT = 18;
/**
 * Centres one line: (40 - 10 - 18) / 2 = 6, and 6 + 18 + 6 gives the 30 of `minHeight`.
 */
const TEXT_SPACE = (MESSAGE_BAR_HEIGHT - 10 - LINE_HEIGHT) / 2;

interface MessageInputProps extends TextInputProps {
  readonly unsent: UnsentText;
  /** For what lies over the input. */
  readonly spaceAbove: number;
  /**
   * Reaches the TextInput with the spread of the remaining props.
   */
  readonly ref: Ref<TextInput>;
}

/** The text of a message; typing draws nothing but this. */
export function MessageInput({ unsent, spaceAbove, ...props }: MessageInputProps) {
  const { colors } = useTheme();
  return (
    <TextInput
      {...props}
      accessibilityLabel={props.placeholder}
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      multiline
      onChangeText={unsent.set}
      placeholderTextColor={colors.muted}
      style={[
        styles.input,
        growWithText,
        { paddingTop: TEXT_SPACE + spaceAbove, color: colors.fg, backgroundColor: colors.panel1 },
      ]}
      value={useUnsentText(unsent)}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...fontWeightStyleObjects[500],
    minHeight: MESSAGE_BAR_HEIGHT - 10,
    maxHeight: 200,
    flexShrink: 1,
    paddingRight: 65,
    paddingBottom: TEXT_SPACE,
    paddingLeft: 10,
    borderRadius: 8,
    fontSize: 14,
    includeFontPadding: false,
    lineHeight: LINE_HEIGHT,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
