import type { RefObject } from 'react';
import type { FlatList, HostInstance, ScrollView } from 'react-native';

export interface Frame {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

type Measurable = Pick<HostInstance, 'measureInWindow' | 'measureLayout'>;
type Scrollable = ScrollView | FlatList;

/** A view's place in its parent, known in a layout effect already: before anything shows. */
export function getLayout({ current }: RefObject<HostInstance | null>): Frame | null {
  const parent = current?.parentElement;
  if (!current || !parent) return null;
  const { x, y, width, height } = current.getBoundingClientRect();
  const outer = parent.getBoundingClientRect();
  return { x: x - outer.x, y: y - outer.y, width, height };
}

/** Where a view stands in the window; null when it is gone. */
export function inWindow(ref: RefObject<Measurable | null>): Promise<Frame | null> {
  return new Promise((resolve) => {
    if (!ref.current) resolve(null);
    else ref.current.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });
}

/** Where a view stands in the content of the scroll view around it, however far that is scrolled. */
export function inContent(
  ref: RefObject<Measurable | null>,
  scrollRef: RefObject<Scrollable | null>,
): Promise<Frame | null> {
  return new Promise((resolve) => {
    const content = getContentView(scrollRef.current);
    if (!ref.current || !content) resolve(null);
    else
      ref.current.measureLayout(
        content,
        (x, y, width, height) => resolve({ x, y, width, height }),
        () => resolve(null),
      );
  });
}

/** Where a scroll view begins in the window, also while it moves; null when it is gone. */
export function getViewportTop({ current }: RefObject<Scrollable | null>): number | null {
  return getContentView(current)?.parentElement?.getBoundingClientRect().y ?? null;
}

function getContentView(scroll: Scrollable | null): HostInstance | null {
  if (!scroll) return null;
  const view = 'getInnerViewRef' in scroll ? scroll : scroll.getNativeScrollRef();
  return (view as { getInnerViewRef?: () => HostInstance | null } | null)?.getInnerViewRef?.() ?? null;
}
