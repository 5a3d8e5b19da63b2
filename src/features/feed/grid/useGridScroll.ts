import { useEffect, useRef } from 'react';

import { useScrollContext } from '@/ui/scrolling/ScrollContext';

/**
 * Where the screen around the grid is scrolled to, and what scrolls it. Under another screen a browser scrolls nothing:
 * there the grid already counts as standing where it was sent, and `catchUp` brings it there once it shows again.
 */
export function useGridScroll() {
  const { addListener, contentOffsetRef, scrollHandleRef } = useScrollContext();
  const owedTopRef = useRef<number | null>(null);

  useEffect(
    () =>
      addListener?.(() => {
        owedTopRef.current = null;
      }),
    [addListener],
  );

  const scrollTo = (y: number) => {
    owedTopRef.current = y;
    scrollHandleRef.current?.scrollTo({ x: 0, y, animated: false });
  };
  return {
    getScrollTop: () => owedTopRef.current ?? contentOffsetRef.current?.y ?? 0,
    scrollTo,
    catchUp: () => {
      if (owedTopRef.current !== null) scrollTo(owedTopRef.current);
    },
  };
}

export type GridScroll = ReturnType<typeof useGridScroll>;
