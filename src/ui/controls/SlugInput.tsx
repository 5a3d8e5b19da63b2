import { useState } from 'react';

import { slugFrom } from '@/core/texts/strings';

import { Input, type InputProps } from './Input';
import { useBoundTextInput } from './useBoundInput';

type SlugInputProps = Pick<
  InputProps,
  'name' | 'defaultValue' | 'onChange' | 'error' | 'className' | 'autoFocus' | 'inputRef'
>;

/** Turns what is typed into a slug. */
export function SlugInput(props: SlugInputProps) {
  const { defaultValue, error, inputRef, onChange } = useBoundTextInput(props);
  const [slug, setSlug] = useState(() => (typeof defaultValue === 'string' ? slugFrom(defaultValue) : ''));

  return (
    <Input
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      autoFocus={props.autoFocus}
      className={props.className}
      error={error}
      inputRef={inputRef}
      onChange={(text) => {
        const next = getTypedSlug(text);
        // A space shows as the dash that it becomes with the next word.
        setSlug(next && /\s$/.test(text) ? `${next}-` : next);
        onChange?.(next);
      }}
      type="text"
      value={slug}
    />
  );
}

/** A dash at the end stays: the next word is still to come. */
export function getTypedSlug(text: string): string {
  const slug = slugFrom(text);
  return slug && text.endsWith('-') ? `${slug}-` : slug;
}
