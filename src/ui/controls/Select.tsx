import { useState } from 'react';
import type { View } from 'react-native';

import { SelectBox, type SelectBoxProps } from './SelectBox';
import { getOptionText, type SelectOptionItem } from './SelectModal';
import { type BoundInputProps, useBoundInput } from './useBoundInput';

type SelectProps<Option extends SelectOptionItem> = SelectBoxProps<Option> &
  BoundInputProps<Option['value'], View>;

/** The drop-down field. It shows its first option until another is chosen. */
export function Select<Option extends SelectOptionItem>(props: SelectProps<Option>) {
  const { name: _name, defaultValue: _default, onChange: _onChange, ...boxProps } = props;
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  const { options } = props;
  const [chosen, setChosen] = useState(() => ({
    option: options.find(({ value }) => getOptionText(value) === getOptionText(defaultValue)) ?? options[0],
    value: defaultValue || options[0]?.value,
  }));

  return (
    <SelectBox
      {...boxProps}
      error={error}
      inputRef={inputRef}
      onSelect={(option) => {
        setChosen({ option, value: option.value });
        onChange?.(option.value);
      }}
      shown={chosen.option}
      value={chosen.value}
    />
  );
}
