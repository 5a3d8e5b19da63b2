import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorOutline } from './ErrorOutline';
import { useInputAccessibility } from './inputAccessibility';
import { RadioOption, type RadioOptionItem } from './RadioOption';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

interface RadioSelectProps<Option extends RadioOptionItem> extends BoundInputProps<Option['value'], View> {
  readonly options: readonly Option[];
  readonly value?: Option['value'] | null;
  readonly inline?: boolean;
  readonly radioSize?: number;
  readonly textSize?: number;
  /** Keeps long labels within the row. */
  readonly wrapOption?: boolean;
  readonly renderOption?: (option: {
    readonly option: Option;
    readonly selected: boolean;
    readonly onPress: () => void;
  }) => ReactNode;
}

/** One of several choices. */
export function RadioSelect<Option extends RadioOptionItem>(props: RadioSelectProps<Option>) {
  const { options, inline = false, wrapOption = false, renderOption } = props;
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  const [ownValue, setOwnValue] = useState(defaultValue);
  const value = props.value === undefined ? ownValue : props.value;
  const accessibility = useInputAccessibility(error);

  return (
    <View
      {...accessibility}
      accessibilityRole="radiogroup"
      ref={inputRef}
      style={[styles.group, inline && styles.inline, accessibility.accessibilityLabel && styles.belowLabel]}
    >
      {options.map((option) => {
        const selected = option.value === value;
        const onPress = () => {
          if (props.value === undefined) setOwnValue(option.value);
          onChange?.(option.value);
        };
        if (renderOption) {
          return (
            <Fragment key={String(option.value)}>{renderOption({ option, selected, onPress })}</Fragment>
          );
        }
        return (
          <View
            key={String(option.value)}
            style={[styles.cell, inline ? styles.inlineCell : styles.row, wrapOption && styles.wrapped]}
          >
            <RadioOption
              onChange={onPress}
              option={option}
              selected={selected}
              size={props.radioSize}
              textSize={props.textSize}
            />
          </View>
        );
      })}
      {error ? <ErrorOutline error={error} style={styles.error} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { alignItems: 'flex-start' },
  inline: { flexDirection: 'row', flexWrap: 'wrap' },
  belowLabel: { marginTop: 6 }, // a mark stands closer to the words above than a box does
  cell: { marginBottom: 8 },
  inlineCell: { marginRight: 15 },
  row: { width: '100%' },
  wrapped: { maxWidth: '100%' },
  error: { top: -5, right: -5, left: -5, borderRadius: 12 },
});
