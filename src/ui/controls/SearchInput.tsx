import { type ComponentProps, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SearchIcon2 } from '@/ui/icons/SearchIcon2';
import { useTheme } from '@/ui/theme/themes';

import { ClearButton as FieldClearButton } from './ClearButton';
import { InputWithIcon, type InputWithIconProps } from './InputWithIcon';

/** A search field with a magnifier and, while it holds text, a button that empties it. */
export function SearchInput({ inputRef, onChange, placeholder, className, ...props }: InputWithIconProps) {
  const ownRef = useRef<TextInput>(null);
  const [isFilled, setIsFilled] = useState(Boolean(props.defaultValue));
  const hasText = props.value === undefined ? isFilled : Boolean(props.value);
  const { colors } = useTheme();
  useImperativeHandle(inputRef, () => ownRef.current as TextInput, []);

  const change = (text: string) => {
    setIsFilled(text !== '');
    onChange?.(text);
  };

  return (
    <View>
      <InputWithIcon
        autoCapitalize="none"
        autoCorrect={false}
        icon={<SearchIcon2 color={colors.inputPlaceholder} size={18} />}
        placeholder={placeholder || t('search')}
        returnKeyType="search"
        type="search"
        {...props}
        className={[styles.input, className]}
        inputRef={ownRef}
        onChange={change}
      />
      {hasText ? (
        <View style={styles.clear}>
          <ClearButton
            onPress={() => {
              change('');
              ownRef.current?.clear();
            }}
            size={14}
          />
        </View>
      ) : null}
    </View>
  );
}

/** The clear button in the colour of a placeholder. */
export function ClearButton({ color, ...props }: ComponentProps<typeof FieldClearButton>) {
  const { colors } = useTheme();
  return <FieldClearButton {...props} color={color ?? colors.inputPlaceholder} />;
}

const styles = StyleSheet.create({
  input: { paddingRight: 46 }, // a long text ends before the button
  clear: { position: 'absolute', top: 0, bottom: 0, right: 20, justifyContent: 'center' },
});
