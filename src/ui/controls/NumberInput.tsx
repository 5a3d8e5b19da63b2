import { useState } from 'react';

import { Input, type InputProps, stringifyInputValue } from './Input';
import { useBoundInput } from './useBoundInput';

interface NumberInputProps extends Omit<InputProps, 'type' | 'autoComplete'> {
  readonly hasDecimal?: boolean;
}

/** A text field that keeps digits and one point. A comma typed in its place shows as typed, and counts as the point. */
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
      keyboardType={hasDecimal ? 'decimal-pad' : 'number-pad'} // a separator typed into a whole number would join its digits
      {...inputProps}
      autoComplete="off"
      error={error}
      inputRef={inputRef}
      onChange={(typed) => {
        const number = filterNumber(typed, Boolean(hasDecimal));
        // The next digits tell whether "1,00" was on its way to a thousand.
        setText(hasDecimal && DECIMAL_COMMA.test(typed) ? typed : number);
        onChange?.(number);
      }}
      type="number"
      value={value && value !== filterNumber(text, Boolean(hasDecimal)) ? value : text}
    />
  );
}

const DECIMAL_COMMA = /^(\d*),(\d{0,2})$/;

/** The digits of a text and its first point: "$1,000.50.2" gives "1000.502", and "12,50" gives "12.50". */
export function filterNumber(text: string, hasDecimal: boolean): string {
  const pointed = text.trim().replace(DECIMAL_COMMA, '$1.$2');
  const [whole = '', ...decimals] = pointed.replace(/[^\d.]/g, '').split('.');
  return hasDecimal && decimals.length ? `${whole}.${decimals.join('')}` : whole;
}
