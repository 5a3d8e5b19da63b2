import { createContext, type ReactNode, type RefObject, use, useEffect, useRef, useState } from 'react';
import { Dimensions, type View } from 'react-native';

import { inContent } from '@/platform/measure';

import { type ScrollContextValue, useScrollContext } from './ScrollContext';

interface ObservedItem {
  readonly id: string;
  readonly threshold: number;
  readonly viewRef: RefObject<View | null>;
  readonly onVisible: () => void;
}

interface ScrollObserver {
  /** Reports when the item comes into view, once; gives the end of the observation. */
  observe(item: ObservedItem): () => void;
  check(): void;
}

const ScrollObserverContext = createContext<ScrollObserver | null>(null);

/** Stands inside a scroll view, around sections that wait until they come into view. */
export function ScrollViewObserver({ children }: { readonly children?: ReactNode }) {
  const { scrollViewRef, contentOffsetRef, layoutMeasurementRef, ...scroll } = useScrollContext();
  const { addListener, addContentSizeListener } = scroll;
  const [observer] = useState(() =>
    createScrollObserver({ scrollViewRef, contentOffsetRef, layoutMeasurementRef }),
  );
  useEffect(() => {
    const endScroll = addListener?.(() => observer.check());
    // What goes from above a section lifts it into view.
    const endContentSize = addContentSizeListener?.(() => observer.check());
    return () => {
      endScroll?.();
      endContentSize?.();
    };
  }, [addListener, addContentSizeListener, observer]);

  return <ScrollObserverContext value={observer}>{children}</ScrollObserverContext>;
}

interface ObservedItemOptions {
  readonly id: string;
  /** Whether the item counts as visible before the first check, as sections at the top of a screen do. */
  readonly initialIsVisible?: boolean;
  /** The part of the item's height that must be in view, from 0 to 1. */
  readonly threshold?: number;
}

/** Whether a view has come into view. Once it has, it stays so while it is mounted. */
export function useScrollViewObservedItem({
  id,
  initialIsVisible = false,
  threshold = 0,
}: ObservedItemOptions) {
  const observer = use(ScrollObserverContext);
  const viewRef = useRef<View>(null);
  const [wasSeen, setWasSeen] = useState(initialIsVisible);

  useEffect(() => {
    if (wasSeen || !observer) return undefined;
    return observer.observe({ id, threshold, viewRef, onVisible: () => setWasSeen(true) });
  }, [observer, id, threshold, wasSeen]);

  // Without an observer nothing would ever reveal the item.
  return { isVisible: wasSeen || !observer, viewRef };
}

interface ScrollViewObservedItemProps {
  readonly id: string;
  readonly threshold?: number;
  readonly children: (isVisible: boolean, viewRef: RefObject<View | null>) => ReactNode;
}

export function ScrollViewObservedItem({ id, threshold, children }: ScrollViewObservedItemProps) {
  const { isVisible, viewRef } = useScrollViewObservedItem({ id, threshold });
  return children(isVisible, viewRef);
}

/** Looks again whenever `flag` changes, for data whose arrival moves things without any scrolling. */
export function useScrollViewObserverForceVisibilityCheck(flag: unknown) {
  const observer = use(ScrollObserverContext);
  useEffect(() => observer?.check(), [observer, flag]);
}

type ObservedScrollView = Pick<
  ScrollContextValue,
  'scrollViewRef' | 'contentOffsetRef' | 'layoutMeasurementRef'
>;

function createScrollObserver(scrollView: ObservedScrollView): ScrollObserver {
  const items = new Set<ObservedItem>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function checkItem(item: ObservedItem) {
    const frame = await inContent(item.viewRef, scrollView.scrollViewRef);
    if (!frame?.width || !items.has(item)) return; // without a width, another screen covers it

    const top = scrollView.contentOffsetRef.current?.y ?? 0;
    // Before its first layout, the scroll view is taken to fill the window.
    const height = scrollView.layoutMeasurementRef.current?.height || Dimensions.get('window').height;
    if (!isInViewport({ top: frame.y, height: frame.height }, { top, height }, item.threshold)) return;

    items.delete(item);
    item.onVisible();
  }

  function check() {
    // Sections mount together and scroll events come in rows: one look serves them all.
    timer ??= setTimeout(() => {
      timer = undefined;
      for (const item of items) void checkItem(item);
    }, 0);
  }

  return {
    observe(item) {
      items.add(item);
      check();
      return () => {
        items.delete(item);
      };
    },
    check,
  };
}

interface Span {
  readonly top: number;
  readonly height: number;
}

/** Positions are rounded to the device's pixels. */
const TOLERANCE = 0.5;

export function isInViewport(item: Span, viewport: Span, threshold: number): boolean {
  const top = Math.max(item.top, viewport.top);
  const bottom = Math.min(item.top + item.height, viewport.top + viewport.height);
  const visibleHeight = bottom - top;
  if (item.height === 0) return visibleHeight >= 0;

  // An item taller than the viewport cannot show more than fills it.
  const neededHeight = Math.min(threshold * item.height, viewport.height);
  return visibleHeight > 0 && visibleHeight >= neededHeight - TOLERANCE;
}
