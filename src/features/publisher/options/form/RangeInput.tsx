import { useState } from 'react';

import { Input, type InputProps } from '@/ui/controls/Input';
import { useBoundInput } from '@/ui/controls/useBoundInput';

/** A text field for a number or a range of them: "2" or "2-4". */
export function RangeInput({ value, ...props }: InputProps) {
  const { defaultValue, error, inputRef, onChange } = useBoundInput(props);
  const [typed, setTyped] = useState(() =>
    typeof defaultValue === 'string' || typeof defaultValue === 'number' ? String(defaultValue) : '',
  );

  return (
    <Input
      {...props}
      error={error}
      inputRef={inputRef}
      keyboardType="numeric" // the one with digits that has a dash
      name={undefined}
      onChange={(text) => {
        const range = text.replace(/[^\d-]/g, '');
        setTyped(range);
        onChange?.(range);
      }}
      value={value ?? typed}
    />
  );
}
