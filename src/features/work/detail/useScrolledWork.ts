import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';

import { findNearestWorkIndex, type WorkWithLayout } from './workLayout';

interface ScrolledWorkInputs {
  readonly scrollRef: RefObject<ScrollHandle | null>;
  readonly worksWithLayout: readonly WorkWithLayout[];
  readonly focused: WorkWithLayout;
  readonly containerHeight: number;
  readonly onChangeFocusedWork: (slug: string) => void;
}

/** Keeps the focus and the scroll position together, whichever of them moves. */
export function useScrolledWork(inputs: ScrolledWorkInputs) {
  const { scrollRef, worksWithLayout, focused, containerHeight, onChangeFocusedWork } = inputs;
  const { slug } = focused.work;
  const { snapToOffset } = focused;
  /** What the member has scrolled to. */
  const placeRef = useRef<{ readonly slug: string; readonly offset: number } | null>(null);

  // The works around the focused one may change, and so may the window.
  useLayoutEffect(() => {
    const place = placeRef.current;
    if (place?.slug === slug && place.offset === snapToOffset) return undefined;
    placeRef.current = { slug, offset: snapToOffset };
    const scroll = () => scrollRef.current?.scrollTo({ y: snapToOffset, animated: false });
    scroll();
    // The phone knows the content's new height only a moment later.
    const timer = setTimeout(scroll);
    return () => clearTimeout(timer);
  }, [scrollRef, slug, snapToOffset]);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const middle = nativeEvent.contentOffset.y + containerHeight / 2;
    const nearest = worksWithLayout[findNearestWorkIndex(worksWithLayout, middle)]!;
    if (!placeRef.current || placeRef.current.slug === nearest.work.slug) return;
    placeRef.current = { slug: nearest.work.slug, offset: nearest.snapToOffset };
    onChangeFocusedWork(nearest.work.slug);
  };

  const step = (by: 1 | -1) => {
    const next = worksWithLayout[focused.index + by];
    if (next) scrollRef.current?.scrollTo({ y: next.snapToOffset, animated: !isReducedMotion() });
  };

  return { handleScroll, step };
}
