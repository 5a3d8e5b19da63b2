import type { Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export interface TextSelection {
  readonly start: number;
  readonly end: number;
}

type OwnProps =
  | 'children'
  | 'defaultValue'
  | 'multiline'
  | 'onChangeText'
  | 'onSelectionChange'
  | 'selection'
  | 'style'
  | 'value';

export interface StyledTextInputProps extends Omit<TextInputProps, OwnProps> {
  readonly ref?: Ref<TextInput>;
  /** The whole text, in pieces that may each have a style of their own. */
  readonly parts: readonly { readonly text: string; readonly style?: TextStyle }[];
  /** The box around the text; it grows with the text between its heights. */
  readonly style?: StyleProp<ViewStyle>;
  /** The letters, and the room around them. */
  readonly textStyle?: StyleProp<TextStyle>;
  readonly onChangeText: (text: string) => void;
  /** Also told when the caret moves because the text was changed from outside. */
  readonly onSelect: (selection: TextSelection) => void;
}

export type MoveCaret = (input: TextInput, position: number) => void;
