import { useScrollContext } from '@/ui/scrolling/ScrollContext';

import type { WorkWithLayout } from './workFeedLayout';

/** Tells whether a work stands in the visible part right now. */
export function useIsInSight(containerTop: number, containerHeight: number) {
  const { contentOffsetRef } = useScrollContext();
  return ({ top, bottom }: WorkWithLayout) => {
    const scrollTop = (contentOffsetRef.current?.y ?? 0) - containerTop;
    return bottom > scrollTop && top < scrollTop + containerHeight;
  };
}
