import { useEffect, useEffectEvent, useState } from 'react';

import { useRefocused } from '@/navigation/focus';
import { usePageRefresh } from '@/navigation/usePageRefresh';

const PATIENCE_MS = 3000;

interface PartAbove {
  readonly isLoading: boolean;
  /** Whether there is anything to show; null until that is known. */
  readonly hasContent: boolean | null;
}

/**
 * For a part of a page that has a request of its own and stands above what the member came for. The rest waits for it, but
 * not for long; what comes later shows when they are back on the page, or pull it down. So nothing moves under their
 * finger, and no room is kept for what may never come.
 */
export function useRoomAbove({ isLoading, hasContent }: PartAbove) {
  const [isClosed, setIsClosed] = useState(false);
  const close = useEffectEvent(() => setIsClosed((was) => was || !hasContent));

  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => close(), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      close();
    };
  }, [isLoading]);
  const open = () => setIsClosed(false);
  useRefocused(open);
  usePageRefresh(open);

  return {
    isShown: Boolean(hasContent) && !isClosed,
    /** The rest of the page should not show yet. */
    isWaiting: isLoading && hasContent === null && !isClosed,
  };
}
