import { type Ref, useState } from 'react';
import type { StyleProp, TextInput, TextStyle } from 'react-native';

import { slugFrom } from '@/core/texts/strings';

import { Input } from './Input';
import { useBoundTextInput } from './useBoundInput';

interface SlugInputProps {
  /** Binds the slug to the Form around it. */
  readonly name?: string | null;
  readonly defaultValue?: unknown;
  readonly onChange?: (slug: string) => void;
  readonly error?: unknown;
  readonly className?: StyleProp<TextStyle>;
  readonly autoFocus?: boolean;
  readonly inputRef?: Ref<TextInput>;
}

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
