import { useState } from 'react';

/** A flag, then what flips it, sets it and clears it. The three functions stay the same for good. */
export function useToggleState(initial: boolean) {
  const [on, setOn] = useState(initial);
  const [actions] = useState(
    () => [() => setOn((previous) => !previous), () => setOn(true), () => setOn(false)] as const,
  );
  return [on, ...actions] as const;
}
