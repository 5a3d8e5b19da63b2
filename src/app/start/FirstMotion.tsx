import { useEffect, useState } from 'react';

import { MovingView } from './MovingView';

/** The first pictures come first. */
const DELAY = 2000;

/**
 * What follows a finger takes two large libraries, which load when the first such view is drawn. This one, which nobody
 * sees, is drawn while the member looks at the first screen: the photo that they open next need not wait for them.
 */
export function FirstMotion() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => requestIdleCallback(() => setIsDue(true)), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isDue ? <MovingView /> : null;
}
