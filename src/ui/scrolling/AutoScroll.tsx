import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { isReducedMotion } from '@/platform/motion';

import { useScrollContext } from './ScrollContext';

interface AutoScrollProps {
  readonly enabled?: boolean;
  /** Where the content comes to rest, below the top edge of the scroll view. */
  readonly top?: number;
  readonly delay?: number;
  readonly verticalOnly?: boolean;
  readonly children?: ReactNode;
}

/** Brings its own place into view when it appears, such as around an error. */
export function AutoScroll({ enabled = true, top = 0, delay = 0, verticalOnly, children }: AutoScrollProps) {
  const { scrollHandleRef } = useScrollContext();
  const placeRef = useRef<View>(null);

  const scroll = useEffectEvent(() => {
    if (!placeRef.current) return;
    scrollHandleRef.current?.scrollToNode(placeRef.current, {
      animated: !isReducedMotion(),
      topOffset: -top,
      verticalOnly,
    });
  });
  const getDelay = useEffectEvent(() => delay);

  useEffect(() => {
    if (!enabled) return undefined;
    const timer = setTimeout(() => scroll(), getDelay());
    return () => clearTimeout(timer);
  }, [enabled]);

  return (
    <>
      <View collapsable={false} ref={placeRef} />
      {children}
    </>
  );
}
