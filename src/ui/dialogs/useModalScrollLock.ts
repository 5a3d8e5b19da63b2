import { windowScrollContextRef } from '@/ui/scrolling/ScrollContext';
import { useIsomorphicLayoutEffect } from '@/ui/theme/useIsomorphicLayoutEffect';

/** What a window scroll view may offer beside its context value. */
interface ScrollLock {
  readonly setScrollLocked?: (isLocked: boolean) => void;
}

let openModalCount = 0;

/** Keeps the screen behind a full-screen modal still, where its scroll view can be locked. */
export function useModalScrollLock() {
  useIsomorphicLayoutEffect(() => {
    const { setScrollLocked } = (windowScrollContextRef.current ?? {}) as ScrollLock;
    if (!setScrollLocked) return undefined;

    openModalCount += 1;
    if (openModalCount === 1) setScrollLocked(true);
    return () => {
      openModalCount -= 1;
      if (openModalCount === 0) setScrollLocked(false);
    };
  }, []);
}
