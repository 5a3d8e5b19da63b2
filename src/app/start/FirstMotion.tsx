import { useEffect, useState } from 'react';

import { isScrolling } from '@/ui/scrolling/scrolling';

import { MovingView } from './MovingView';

/** The first pictures come first. */
const DELAY = 2000;
/** How soon a member who scrolls is looked at again. */
const PAUSE = 500;

/**
 * What follows a finger takes two large libraries, which load when the first such view is drawn. This one, which nobody
 * sees, is drawn while the member looks at the first screen: the photo that they open next need not wait for them.
 */
export function FirstMotion() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = (delay: number) => {
      timer = setTimeout(
        () => requestIdleCallback(() => (isScrolling() ? wait(PAUSE) : setIsDue(true))),
        delay,
      );
    };
    wait(DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isDue ? <MovingView /> : null;
}
