import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';

import type { MoveCaret, StyledTextInputProps } from './StyledTextInput.types';

/**
 * A browser's text field has one style for all of its text. Its letters are see-through here: the ones to be read
 * are drawn below it, and give the field its height.
 */
export function StyledTextInput(props: StyledTextInputProps) {
  const { ref, parts, style, textStyle, onChangeText, onSelect, ...inputProps } = props;
  const text = parts.map((part) => part.text).join('');
  const inputRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => inputRef.current as TextInput, []);
  const keepCaret = useCaret(inputRef, text, onSelect);

  return (
    <View style={style}>
      <View style={styles.content}>
        <Text aria-hidden style={[textStyle, styles.letters]}>
          {parts.map((part, index) => (
            <Text key={index} style={part.style && { color: part.style.color }}>
              {part.text}
            </Text>
          ))}
          {'\u200b'}
        </Text>
        <TextInput
          {...inputProps}
          multiline
          onChangeText={(typed) => {
            keepCaret();
            onChangeText(typed);
          }}
          onSelectionChange={keepCaret}
          ref={inputRef}
          style={[textStyle, styles.field, { caretColor: StyleSheet.flatten(textStyle)?.color } as TextStyle]}
          value={text}
        />
      </View>
    </View>
  );
}

/**
 * A browser puts the caret at the end of a text that is set from outside. It belongs where the member left it: before
 * the letters that still end the text, or else, when something was added there, behind those that begin it.
 */
function useCaret(
  inputRef: { readonly current: TextInput | null },
  text: string,
  onSelect: StyledTextInputProps['onSelect'],
) {
  const last = useRef({ text, caret: text.length });

  const keepCaret = () => {
    const field = inputRef.current as unknown as HTMLTextAreaElement | null;
    if (!field) return;
    const { value, selectionStart: start, selectionEnd: end } = field;
    last.current = { text: value, caret: end };
    onSelect({ start, end });
  };

  useLayoutEffect(() => {
    const before = last.current;
    if (before.text === text) return;
    const field = inputRef.current as unknown as HTMLTextAreaElement | null;
    const lettersAfter = before.text.slice(before.caret);
    const caret = text.endsWith(lettersAfter)
      ? text.length - lettersAfter.length
      : Math.min(before.caret, text.length);
    field?.setSelectionRange(caret, caret);
    keepCaret();
  });

  return keepCaret;
}

export const moveCaret: MoveCaret = (input, position) =>
  (input as unknown as HTMLTextAreaElement).setSelectionRange(position, position);

const styles = StyleSheet.create({
  content: { flexShrink: 0 },
  letters: { pointerEvents: 'none' } as ViewStyle,
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    outlineWidth: 0,
    outlineStyle: 'solid',
    overflow: 'hidden',
  },
});
