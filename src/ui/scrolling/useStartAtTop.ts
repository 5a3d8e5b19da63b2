import { type RefObject, useLayoutEffect, useRef } from 'react';

import type { ScrollHandle } from './ScrollContext';

/** Whatever a scroll view shows anew begins at its top. */
export function useStartAtTop(scrollRef: RefObject<ScrollHandle | null>, subject: string) {
  const shownRef = useRef(subject);
  useLayoutEffect(() => {
    if (shownRef.current === subject) return;
    shownRef.current = subject;
    scrollRef.current?.scrollTo({ y: 0, animated: false });
  }, [scrollRef, subject]);
}
