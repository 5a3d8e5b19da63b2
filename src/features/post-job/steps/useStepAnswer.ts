import { useState } from 'react';

import { useRefocused } from '@/navigation/focus';

/**
 * The member's answer to a step. Each time they come back to it, it starts again from what the post says by then:
 * `getStart` is given the number of times they came back.
 */
export function useStepAnswer<TAnswer>(getStart: (returns: number) => TAnswer) {
  const [{ answer, returns }, setState] = useState(() => ({ answer: getStart(0), returns: 0 }));

  useRefocused(() => setState({ answer: getStart(returns + 1), returns: returns + 1 }));
  const setAnswer = (next: TAnswer) => setState((old) => ({ ...old, answer: next }));
  /** Of use as a key: fields that keep what is typed start again too. */
  return [answer, setAnswer, returns] as const;
}
