import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { InvariantError } from '@/core/errors';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Checkbox } from './Checkbox';
import { useInputAccessibility } from './inputAccessibility';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

const GAP = 5;

interface CheckboxSelectProps<Value> extends BoundInputProps<Value[], View> {
  readonly options: readonly { readonly value: Value; readonly label: string }[];
  readonly value?: readonly Value[] | null;
  readonly defaultValue?: readonly Value[] | null;
  readonly size?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly optionContainerStyle?: StyleProp<ViewStyle>;
  readonly optionStyle?: StyleProp<ViewStyle>;
  readonly className?: StyleProp<TextStyle>;
}

/** Any number of several choices, in the order in which they were checked. */
export function CheckboxSelect<Value>(props: CheckboxSelectProps<Value>) {
  const { options, size, style, optionContainerStyle, optionStyle } = props;
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  const startValue = defaultValue || props.value;
  const [ownValue, setOwnValue] = useState(startValue);
  const accessibility = useInputAccessibility(error);
  const { colors } = useTheme();

  const checked = getCheckedValues<Value>(props.value ?? ownValue, startValue);

  const toggle = (value: Value) => {
    const next = checked.includes(value) ? checked.filter((other) => other !== value) : [...checked, value];
    if (!props.value) setOwnValue(next);
    onChange?.(next);
  };

  return (
    <View {...accessibility} ref={inputRef} role="group" style={style}>
      {options.map(({ value, label }) => {
        const isChecked = checked.includes(value);
        return (
          <View key={String(value)} style={[styles.option, optionContainerStyle]}>
            <Pressable
              accessibilityRole="checkbox"
              aria-checked={isChecked}
              hitSlop={{ top: GAP }}
              onPress={() => toggle(value)}
              style={[styles.row, optionStyle]}
            >
              <View style={styles.checkbox}>
                <Checkbox checked={isChecked} size={size} />
              </View>
              <Text color={colors.fg} size={15} style={styles.label}>
                {label}
              </Text>
            </Pressable>
          </View>
        );
      })}
    </View>
  );
}

function getCheckedValues<Value>(value: unknown, startValue: unknown): readonly Value[] {
  if (!value) throw new InvariantError('Invariant violation: no defined value');
  if (!Array.isArray(startValue)) throw new Error('Value for ChecklistSelect must be an array');
  return value as readonly Value[];
}

const styles = StyleSheet.create({
  option: { marginTop: GAP },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 - GAP }, // a finger takes in the gap too
  checkbox: { marginRight: 5 },
  label: { flexShrink: 1 },
});
