import { createContext, use } from 'react';

interface FieldLabel {
  /** The words that stand above a field. */
  readonly text: string | undefined;
  /** The view that draws them. */
  readonly id: string | undefined;
}

export const FieldLabelContext = createContext<FieldLabel>({ text: undefined, id: undefined });

/** What a screen reader calls an input that brings no label of its own. */
export function useFieldLabel(): string | undefined {
  return use(FieldLabelContext).text;
}
