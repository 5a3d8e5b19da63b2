import { createContext, type RefObject, use } from 'react';
import type {
  FlatList,
  HostInstance,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

export interface Point {
  readonly x: number;
  readonly y: number;
}

export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface ScrollToOptions {
  readonly x?: number;
  readonly y?: number;
  readonly animated?: boolean;
}

export interface ScrollToNodeOptions {
  readonly animated?: boolean;
  /** Added to the node's place: -100 leaves it 100 below the top edge. */
  readonly topOffset?: number;
  readonly leftOffset?: number;
  readonly verticalOnly?: boolean;
  /** With these four, nothing scrolls while a target of that size already lies in the viewport. */
  readonly targetWidth?: number;
  readonly targetHeight?: number;
  readonly scrollLayoutMeasurement?: Size | null;
  readonly scrollContentOffset?: Point | null;
}

/** A mounted view inside the scroll view. */
export type ScrollNode = Pick<HostInstance, 'measureInWindow' | 'measureLayout'>;

export interface ScrollHandle {
  scrollTo(options: ScrollToOptions): void;
  scrollToNode(node: ScrollNode, options?: ScrollToNodeOptions): void;
}

export type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export interface WritingRoom {
  /** Null before there was a text to write. */
  readonly get: () => number | null;
  readonly set: (height: number) => void;
  readonly subscribe: (listener: () => void) => () => void;
}

/** What a scroll view tells the views inside it. The references change with every scroll event, without a redraw. */
export interface ScrollContextValue {
  readonly scrollHandleRef: RefObject<ScrollHandle | null>;
  readonly scrollViewRef: RefObject<ScrollView | FlatList | null>;
  readonly contentOffsetRef: RefObject<Point | null>;
  readonly layoutMeasurementRef: RefObject<Size | null>;
  readonly contentSizeRef: RefObject<Size | null>;
  readonly id?: string;
  readonly scrollLocked: boolean;
  /** Tells `listener` of every scroll and momentum-end event, until the returned function is called. */
  readonly addListener?: (listener: ScrollListener) => () => void;
  /** Tells `listener` when the content changes its size, which moves what stands in it without any scrolling. */
  readonly addContentSizeListener?: (listener: () => void) => () => void;
  /** Tells `listener` whenever a text input inside takes the focus. */
  readonly addFocusListener?: (listener: () => void) => () => void;
  /** The height of a bar that floats over the lower end, above the keyboard; 0 without one. */
  readonly floatHeightRef?: RefObject<number>;
  /** How high a text field may be to show whole while the member writes in it. */
  readonly writingRoom?: WritingRoom;
  /** Where the scroll view started, when it returned to an earlier position. */
  readonly initialContentOffset?: Point;
}

export const ScrollContext = createContext<ScrollContextValue | null>(null);

const outsideScrollView: ScrollContextValue = {
  scrollHandleRef: { current: null },
  scrollViewRef: { current: null },
  contentOffsetRef: { current: null },
  layoutMeasurementRef: { current: null },
  contentSizeRef: { current: null },
  scrollLocked: false,
};

/** The scroll view around the calling view; outside of any, empty references and no `addListener`. */
export function useScrollContext(): ScrollContextValue {
  return use(ScrollContext) ?? outsideScrollView;
}

/** The mounted scroll view whose id is "window". */
export const windowScrollContextRef: RefObject<ScrollContextValue | null> = { current: null };
