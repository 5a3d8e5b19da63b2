import { useEffect, useState } from 'react';

import { getFocusedInput } from '@/platform/focusedInput';

/** How long typing rests before a field searches. */
export const TYPING_REST = 200;
/** Leaves a press the time to reach what it was meant for. */
export const BLUR_DELAY = 50;

/** Does one thing in a moment: another one takes its place, and none outlasts the view. */
export function useLater() {
  const [later] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const drop = () => clearTimeout(timer);
    return {
      drop,
      run(task: () => void, delay: number) {
        drop();
        timer = setTimeout(task, delay);
      },
    };
  });
  useEffect(() => later.drop, [later]);
  return later;
}

/**
 * Whether the member went on to another field. A menu stays while only the keyboard goes: a scroll view may take the first
 * tap on a row for that.
 */
export const isElsewhere = () => getFocusedInput() !== null;
