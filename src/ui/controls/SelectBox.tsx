import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { dismissKeyboard } from '@/platform/keyboard';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useInputAccessibility } from './inputAccessibility';
import { useInputStyles } from './inputStyles';
import { SelectModal, type SelectOptionItem } from './SelectModal';

export interface SelectBoxProps<Option extends SelectOptionItem> {
  readonly options: readonly Option[];
  readonly prompt?: ReactNode;
  readonly columns?: number;
  readonly optionsIntroContent?: ReactNode;
  readonly error?: unknown;
  readonly className?: StyleProp<TextStyle>;
  readonly dropdownArrowStyle?: StyleProp<ViewStyle>;
  readonly inputRef?: Ref<View>;
  readonly accessibilityLabel?: string;
}

interface ControlledProps<Option extends SelectOptionItem> extends SelectBoxProps<Option> {
  readonly shown: Option | undefined;
  /** What the sheet marks as chosen. */
  readonly value: unknown;
  readonly onSelect: (option: Option) => void;
}

/** A box with the chosen option, and a sheet with all of them. */
export function SelectBox<Option extends SelectOptionItem>(props: ControlledProps<Option>) {
  const { shown, value, options, onSelect, prompt, error, className, inputRef } = props;
  const [isOpen, setIsOpen] = useState(false);
  const { colors } = useTheme();
  const styles = useInputStyles(error);
  const accessibility = useInputAccessibility(error, props.accessibilityLabel);

  const label = shown?.label;
  const isText = typeof label === 'string' || typeof label === 'number';
  const color = StyleSheet.flatten(className)?.color;

  return (
    <>
      <Pressable
        {...accessibility}
        accessibilityLabel={accessibility.accessibilityLabel ?? [prompt, label].find(isString)}
        accessibilityRole="combobox"
        aria-expanded={isOpen}
        aria-valuetext={isText ? String(label) : undefined}
        onPress={() => {
          dismissKeyboard();
          setIsOpen(true);
        }}
        ref={inputRef}
        style={[styles.box, ownStyles.box, styles.error, className]}
      >
        {isText ? (
          <Text
            color={typeof color === 'string' ? color : colors.fg}
            numberOfLines={1}
            size={16}
            style={ownStyles.label}
          >
            {label}
          </Text>
        ) : (
          label
        )}
        <View style={[ownStyles.arrow, props.dropdownArrowStyle]}>
          <ChevronDownIcon color={colors.muted} size={16} />
        </View>
      </Pressable>
      {isOpen ? (
        <SelectModal
          columns={props.columns}
          onChange={onSelect}
          onClose={() => setIsOpen(false)}
          options={options}
          optionsIntroContent={props.optionsIntroContent}
          prompt={prompt}
          value={value}
        />
      ) : null}
    </>
  );
}

function isString(value: unknown): value is string {
  return typeof value === 'string';
}

const ownStyles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, marginRight: 20 },
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
    paddingRight: 20,
    pointerEvents: 'none',
  },
});
