import { use, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { toPlainDigits } from '@/core/texts/strings';
import { useTheme } from '@/ui/theme/themes';

import { FormContext } from './Form';
import { useTextFieldAccessibility } from './inputAccessibility';
import { MAX_FONT_SIZE_MULTIPLIER, useInputStyles } from './inputStyles';
import { type BoundInputProps, useBoundTextInput } from './useBoundInput';

type ReplacedProps =
  | 'className'
  | 'defaultValue'
  | 'id'
  | 'multiline'
  | 'onChange'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'style'
  | 'tabIndex'
  | 'value';

export interface InputProps extends BoundInputProps<string, TextInput>, Omit<TextInputProps, ReplacedProps> {
  readonly type?: string;
  /** The field shows exactly this, whatever is typed. */
  readonly value?: unknown;
  /** Without it, the return key sends the Form. */
  readonly onSubmitEditing?: TextInputProps['onSubmitEditing'] | (() => void);
  readonly className?: StyleProp<TextStyle>;
  readonly id?: string;
  readonly tabIndex?: number;
}

const typeProps: Readonly<Record<string, TextInputProps>> = {
  email: {
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoCorrect: false,
    textContentType: 'emailAddress',
  },
  url: { keyboardType: 'url', autoCapitalize: 'none', autoCorrect: false },
  number: { keyboardType: 'decimal-pad' },
  password: { secureTextEntry: true, autoCapitalize: 'none', autoCorrect: false },
};

/** The text field of one line. */
export function Input(props: InputProps) {
  const { name: _name, defaultValue: _default, error: _error, inputRef: _inputRef, ...others } = props;
  const { onChange: _onChange, id: _id, tabIndex: _tabIndex, ...ownProps } = others;
  const { type, value, placeholder, autoComplete, className, onSubmitEditing, ...nativeProps } = ownProps;
  const { defaultValue, error, inputRef, onChange } = useBoundTextInput(props);
  const form = use(FormContext);
  const { colors } = useTheme();
  const styles = useInputStyles(error);
  const accessibility = useTextFieldAccessibility(error, nativeProps.accessibilityLabel);
  const [startText] = useState(() => stringifyInputValue(defaultValue));
  const fieldProps = { ...(type && Object.hasOwn(typeProps, type) && typeProps[type]), ...nativeProps };

  return (
    <TextInput
      blurOnSubmit={false} // the browser's name for the next line
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      placeholderTextColor={colors.inputPlaceholder}
      returnKeyType={form && !onSubmitEditing ? 'done' : undefined}
      submitBehavior="submit"
      {...fieldProps}
      {...accessibility}
      {...(value === undefined ? { defaultValue: startText } : { value: stringifyInputValue(value) })}
      autoComplete={autoComplete === 'new-password' ? 'password' : autoComplete}
      onChangeText={onChange && ((text) => onChange(readKeys(text, fieldProps)))}
      onSubmitEditing={onSubmitEditing ?? form?.formSubmit}
      placeholder={placeholder || undefined}
      ref={inputRef}
      style={[styles.box, ownStyles.field, styles.error, className]}
    />
  );
}

/** What the member meant: keyboards add a blank after an address, and some have digits that code doesn't read. */
function readKeys(text: string, { keyboardType, inputMode }: TextInputProps): string {
  if (keyboardType === 'email-address') return text.trim();
  return /pad|numeric|decimal|tel/.test(`${keyboardType} ${inputMode}`) ? toPlainDigits(text) : text;
}

interface InputWithChangeEventProps extends Omit<InputProps, 'onChange'> {
  readonly inputProps: Omit<InputProps, 'onChange' | 'onKeyPress'> & {
    readonly onChange?: (event: { readonly target: { readonly value: string } }) => void;
    readonly onKeyDown?: TextInputProps['onKeyPress'];
  };
}

/** An `Input` for code that is written against the change events of web pages. */
export function InputWithChangeEvent({ inputProps, ...props }: InputWithChangeEventProps) {
  const { onChange, onKeyDown, ...rest } = inputProps;
  return (
    <Input
      {...props}
      {...rest}
      onChange={(value) => onChange?.({ target: { value } })}
      onKeyPress={onKeyDown ?? props.onKeyPress}
    />
  );
}

/** The text that a field shows for any stored value. */
export function stringifyInputValue(value: unknown): string {
  if (value === null || value === undefined || Number.isNaN(value)) return '';
  return String(value as string | number | boolean);
}

const ownStyles = StyleSheet.create({
  field: { outlineWidth: 0, outlineStyle: 'solid' }, // browsers mark the focus with a line of their own
});
