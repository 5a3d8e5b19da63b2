import { useEffect, useEffectEvent, useRef } from 'react';

import { useRouteParams } from './useRouteParams';

/**
 * For a part of a page that loads by itself: whoever pulls the page down, or comes back to their own, wants all of it
 * anew. Does nothing on pages that can't be refreshed.
 */
export function usePageRefresh(refresh: () => unknown): void {
  const { refreshedAt } = useRouteParams();
  const lastRef = useRef(refreshedAt);
  const readAgain = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (lastRef.current === refreshedAt) return undefined;
    lastRef.current = refreshedAt;
    const timer = setTimeout(() => readAgain()); // some load on each return: they show it by then
    return () => clearTimeout(timer);
  }, [refreshedAt]);
}
