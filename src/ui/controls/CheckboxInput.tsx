import { type ReactNode, useState } from 'react';

import { CheckboxWithLabel } from './Checkbox';

interface CheckboxInputProps {
  readonly defaultValue?: boolean;
  readonly size?: number;
  readonly textSize?: number;
  readonly onChange: (checked: boolean) => void;
  readonly children?: ReactNode;
}

/** A checkbox that keeps its own state. */
export function CheckboxInput({ defaultValue, size, textSize, onChange, children }: CheckboxInputProps) {
  const [checked, setChecked] = useState(Boolean(defaultValue));
  return (
    <CheckboxWithLabel
      checked={checked}
      onChange={(isChecked) => {
        setChecked(isChecked);
        onChange(isChecked);
      }}
      size={size}
      textSize={textSize}
    >
      {children}
    </CheckboxWithLabel>
  );
}
