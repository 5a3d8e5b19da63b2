import { Text, TextInput } from 'react-native';

import type { MoveCaret, StyledTextInputProps } from './StyledTextInput.types';

/** A text field of many lines that can show parts of its text in another style. */
export function StyledTextInput(props: StyledTextInputProps) {
  const { parts, style, textStyle, onSelect, ...inputProps } = props;
  return (
    <TextInput
      {...inputProps}
      multiline
      onSelectionChange={({ nativeEvent }) => onSelect(nativeEvent.selection)}
      style={[style, textStyle]}
    >
      {parts.map((part, index) => (
        <Text key={index} style={part.style}>
          {part.text}
        </Text>
      ))}
    </TextInput>
  );
}

export const moveCaret: MoveCaret = (input, position) => input.setSelection(position, position);
