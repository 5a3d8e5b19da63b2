import { useState } from 'react';

import { HeightRangeSlider } from './HeightRangeSlider';

interface HeightRangeSliderInputProps {
  readonly defaultValue?: unknown;
  readonly onChange: (value: string | null) => void;
}

/** The slider as a field of a form. */
export function HeightRangeSliderInput({ defaultValue, onChange }: HeightRangeSliderInputProps) {
  const [value, setValue] = useState(typeof defaultValue === 'string' ? defaultValue : null);
  return (
    <HeightRangeSlider
      onChange={(next) => {
        setValue(next);
        onChange(next);
      }}
      value={value}
    />
  );
}
