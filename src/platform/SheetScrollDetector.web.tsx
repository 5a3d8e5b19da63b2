import { useEffect } from 'react';

import type { SheetScrollDetectorProps } from './SheetScrollDetector.types';

/**
 * A browser gives a whole touch either to the page or to its own scrolling. At the top of the content it keeps
 * only the touches that scroll on; the others move the sheet.
 */
export function SheetScrollDetector({ drag, scrollRef, children }: SheetScrollDetectorProps) {
  const { scrolled } = drag;

  useEffect(() => {
    const element = scrollRef.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return undefined;

    const chooseTouches = () => {
      element.style.touchAction = element.scrollTop > 0 ? 'pan-x pan-y' : 'pan-x pan-down';
    };
    const begin = () => scrolled.set(element.scrollTop);
    const end = () => scrolled.set(0);
    const listeners = {
      scroll: chooseTouches,
      pointerdown: begin,
      pointerup: end,
      pointercancel: end,
    };
    element.style.overscrollBehavior = 'contain';
    chooseTouches();
    for (const [name, listener] of Object.entries(listeners)) element.addEventListener(name, listener);
    return () => {
      for (const [name, listener] of Object.entries(listeners)) element.removeEventListener(name, listener);
    };
  }, [scrolled, scrollRef]);

  return children;
}
