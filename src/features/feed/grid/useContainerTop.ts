import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';

import { inContent } from '@/platform/measure';
import { useScrollContext } from '@/ui/scrolling/ScrollContext';

import type { WorkFeedProps } from '../WorkFeed';

/** A grid that moves less than this, in pixels, draws the same works. */
const TOLERANCE = 50;

/** By scroll view: a grid that takes the place of another, as after a refresh, shows its works at once. */
const lastTops = new WeakMap<object, number>();

/** Where the grid begins in the scrolled content, null until it is measured; and what measures it again. */
export function useContainerTop(
  containerRef: RefObject<View | null>,
  { containerWidth, containerHeight, onChangeContainerTop }: WorkFeedProps,
): readonly [number | null, () => void] {
  const { scrollViewRef, addContentSizeListener } = useScrollContext();
  const [containerTop, setContainerTop] = useState(() => lastTops.get(scrollViewRef) ?? null);

  const measure = async () => {
    const frame = await inContent(containerRef, scrollViewRef);
    if (frame?.width === 0) return; // another screen covers it
    setContainerTop((top) => {
      if (top === null) return frame?.y ?? 0;
      return frame && frame.y >= 0 && Math.abs(frame.y - top) > TOLERANCE ? frame.y : top;
    });
  };

  const onResize = useEffectEvent(() => void measure());
  useEffect(() => {
    const timer = setTimeout(() => onResize(), 0);
    return () => clearTimeout(timer);
  }, [containerWidth, containerHeight]);
  // What stands above the grid may come later, or go.
  useEffect(() => addContentSizeListener?.(() => onResize()), [addContentSizeListener]);

  useEffect(() => {
    if (!containerTop) return;
    lastTops.set(scrollViewRef, containerTop);
    onChangeContainerTop?.(containerTop);
  }, [containerTop, onChangeContainerTop, scrollViewRef]);

  return [containerTop, () => void measure()];
}
