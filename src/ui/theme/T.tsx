import type { ElementType, ReactNode } from 'react';

import { fillPlaceholders, t, type TextKey, type TextValues } from '@/core/texts/translations';

interface TProps {
  readonly id: TextKey;
  readonly values?: TextValues;
  /** The element for each numbered span of the text: the first one draws `<0>…</0>`. */
  readonly components?: readonly {
    readonly component: ElementType;
    readonly props?: Readonly<Record<string, unknown>>;
  }[];
}

/** A translated text with spans drawn by other elements, to stand inside a text. */
export function T({ id, values = {}, components = [] }: TProps) {
  const parts: ReactNode[] = [];
  // The values come last: a member's name may look like a span.
  const fill = (text: string) => fillPlaceholders(text, values);
  let rest = t(id, 'count' in values ? { count: values.count } : undefined);

  components.forEach(({ component: Component, props }, index) => {
    const [opening, closing] = [`<${index}>`, `</${index}>`];
    const start = rest.indexOf(opening);
    const end = rest.indexOf(closing, start);
    if (start < 0 || end < 0) return; // a translation without the span still shows its text

    parts.push(
      fill(rest.slice(0, start)),
      <Component key={index} {...props}>
        {fill(rest.slice(start + opening.length, end))}
      </Component>,
    );
    rest = rest.slice(end + closing.length);
  });

  return [...parts, fill(rest)];
}
