import { startTransition, useEffect, useState } from 'react';

import { useScrollContext } from '@/ui/scrolling/ScrollContext';

/** Screens a second: at this speed nobody reads or presses what stands on a picture. */
const FAST = 2;
/** Longer than the time between two scroll events. */
const PAUSE_MS = 200;

/** How fast a grid moves. */
export interface ScrollPace {
  readonly isFast: () => boolean;
  /** Tells `listener` once, when the grid has slowed down, until the returned function is called. */
  readonly onceSlow: (listener: () => void) => () => void;
}

export function createScrollPace() {
  const waiting = new Set<() => void>();
  let last = { top: 0, time: -Infinity };
  let isFast = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function slowDown() {
    isFast = false;
    const listeners = [...waiting];
    waiting.clear();
    startTransition(() => listeners.forEach((listener) => listener())); // the scrolling goes on meanwhile
  }

  return {
    isFast: () => isFast,
    onceSlow(listener: () => void) {
      if (isFast) waiting.add(listener);
      else listener(); // it has slowed down since the caller asked
      return () => void waiting.delete(listener);
    },
    follow(top: number, screenHeight: number) {
      const time = performance.now();
      const screensPerSecond = (Math.abs(top - last.top) / screenHeight / (time - last.time)) * 1000;
      last = { top, time };
      clearTimeout(timer);
      if (screensPerSecond > FAST) {
        isFast = true;
        timer = setTimeout(slowDown, PAUSE_MS);
      } else if (isFast) {
        slowDown();
      }
    },
  };
}

export function useScrollPace(containerHeight: number): ScrollPace {
  const { addListener } = useScrollContext();
  const [pace] = useState(createScrollPace);

  useEffect(
    () => addListener?.(({ nativeEvent }) => pace.follow(nativeEvent.contentOffset.y, containerHeight)),
    [addListener, containerHeight, pace],
  );
  return pace;
}

/** Whether the caller came into the grid on a fast scroll that still goes on. */
export function useIsPassing(pace: ScrollPace | undefined): boolean {
  const [isPassing, setIsPassing] = useState(() => pace?.isFast() ?? false);

  useEffect(
    () => (isPassing && pace ? pace.onceSlow(() => setIsPassing(false)) : undefined),
    [isPassing, pace],
  );
  return isPassing;
}
