import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { growWithText } from '@/platform/growWithText';
import { useWritingRoom } from '@/ui/scrolling/useWritingRoom';
import { useTheme } from '@/ui/theme/themes';

import { type InputProps, stringifyInputValue } from './Input';
import { useTextFieldAccessibility } from './inputAccessibility';
import { MAX_FONT_SIZE_MULTIPLIER, useInputStyles } from './inputStyles';
import { useBoundTextInput } from './useBoundInput';

interface TextareaProps extends Omit<InputProps, 'type' | 'rows' | 'tabIndex'> {
  readonly minHeight?: number;
  /** From here on the text scrolls inside the box. */
  readonly maxHeight?: number;
  readonly rows?: number;
  readonly minRows?: number;
}

/** The text field of many lines; it grows with its text, as far as that shows above the keyboard. */
export function Textarea(props: TextareaProps) {
  const { name: _name, defaultValue: _default, error: _error, inputRef: _inputRef, ...others } = props;
  const { onChange: _onChange, id: _id, rows: _rows, minRows: _minRows, ...ownProps } = others;
  const { value, placeholder, className, onFocus, onBlur, ...sizedProps } = ownProps;
  const { minHeight, maxHeight, ...nativeProps } = sizedProps;
  const { defaultValue, error, inputRef, onChange } = useBoundTextInput(props);
  const { colors } = useTheme();
  const styles = useInputStyles(error);
  const accessibility = useTextFieldAccessibility(error, nativeProps.accessibilityLabel);
  const [isFocused, setIsFocused] = useState(false);
  const room = useWritingRoom(isFocused);
  const [startText] = useState(() => stringifyInputValue(defaultValue));

  return (
    <TextInput
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      placeholderTextColor={colors.inputPlaceholder}
      {...nativeProps}
      {...accessibility}
      {...(value === undefined ? { defaultValue: startText } : { value: stringifyInputValue(value) })}
      multiline
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      onChangeText={onChange}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      placeholder={placeholder || undefined}
      ref={inputRef}
      style={[
        styles.box,
        ownStyles.field,
        growWithText,
        minHeight !== undefined && { minHeight, textAlignVertical: 'top' },
        maxHeight !== undefined && { maxHeight },
        styles.error,
        error ? ownStyles.refused : null,
        className,
        room !== null && { maxHeight: Math.min(room, maxHeight ?? room) },
        room !== null && minHeight !== undefined && { minHeight: Math.min(room, minHeight) },
      ]}
    />
  );
}

const ownStyles = StyleSheet.create({
  refused: { paddingVertical: 11, paddingHorizontal: 19 }, // the mark's thicker border moves nothing
  field: {
    height: 'auto',
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 20,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
