import { useState } from 'react';

import { Input, type InputProps, stringifyInputValue } from './Input';
import { useBoundInput } from './useBoundInput';

interface NumberInputProps extends Omit<InputProps, 'type' | 'autoComplete'> {
  readonly hasDecimal?: boolean;
}

/** A text field that keeps digits and one point. */
export function NumberInput(props: NumberInputProps) {
  const { name: _name, defaultValue: _default, value, hasDecimal, ...inputProps } = props;
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  const [text, setText] = useState('');
  const [takenDefault, setTakenDefault] = useState<unknown>();

  if (!Object.is(takenDefault, defaultValue)) {
    setTakenDefault(defaultValue);
    if (defaultValue) setText(stringifyInputValue(defaultValue));
  }

  return (
    <Input
      {...inputProps}
      autoComplete="off"
      error={error}
      inputRef={inputRef}
      onChange={(typed) => {
        const number = filterNumber(typed, Boolean(hasDecimal));
        setText(number);
        onChange?.(number);
      }}
      type="number"
      value={value || text}
    />
  );
}

/** The digits of a text and its first point: "$1,000.50.2" gives "1000.502". */
export function filterNumber(text: string, hasDecimal: boolean): string {
  const [whole = '', ...decimals] = text.replace(/[^\d.]/g, '').split('.');
  return hasDecimal && decimals.length ? `${whole}.${decimals.join('')}` : whole;
}
