import { useState } from 'react';

import { useRefocused } from '@/navigation/focus';

/** The member's answer to a step that leads on at once. Each time they come back, it is what the post says by then. */
export function useStepAnswer<TAnswer>(stored: TAnswer) {
  const [{ chosen, returns }, setState] = useState<Choice<TAnswer>>({ chosen: null, returns: 0 });
  useRefocused(() => setState({ chosen: null, returns: returns + 1 }));
  const choose = (answer: TAnswer) => setState((old) => ({ ...old, chosen: { answer } }));
  /** Of use as a key: fields that keep what is typed start again too. */
  return [chosen ? chosen.answer : stored, choose, returns] as const;
}

interface Choice<TAnswer> {
  readonly chosen: { readonly answer: TAnswer } | null;
  readonly returns: number;
}
