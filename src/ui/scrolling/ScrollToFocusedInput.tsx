import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import { getFocusedInput } from '@/platform/focusedInput';
import { getKeyboardHeight, onKeyboard } from '@/platform/keyboard';
import { getViewportTop, inContent, inWindow } from '@/platform/measure';
import { isReducedMotion } from '@/platform/motion';

import { getCoveredHeight } from './KeyboardSpacer';
import { useScrollContext } from './ScrollContext';

/** By then the content has grown by the room for the keyboard. */
const LAYOUT_DELAY = 50;
/** Around a long text, which scrolls within its field. */
const FIELD_MARGIN = 10;
/** The last points of an animated scroll may go untold. */
const SCROLL_REST = 20;

interface ScrollToFocusedInputOptions {
  /** "top" always brings the input to the top; without it, an input in view stays where it is. */
  readonly alignment?: 'top';
  /** The room between the input and the edge of the scroll view. */
  readonly offset?: number;
}

/** Keeps the text input that the member writes in in view, above the keyboard. */
export function ScrollToFocusedInput(options: ScrollToFocusedInputOptions) {
  useScrollToFocusedInput(options);
  return null;
}

interface BringIntoViewOptions extends ScrollToFocusedInputOptions {
  /** Where, in the window, the bar ends that a screen scrolls under. */
  readonly barBottom?: number;
}

/** Gives what scrolls a view into the part of its scroll view that bars and the keyboard leave free, and tells how far. */
export function useBringIntoView({ alignment, offset = 20, barBottom = 0 }: BringIntoViewOptions = {}) {
  const { scrollViewRef, scrollHandleRef, contentOffsetRef, layoutMeasurementRef, ...context } =
    useScrollContext();
  const { floatHeightRef, writingRoom } = context;
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();

  return async (viewRef: RefObject<HostInstance | null>) => {
    const [inContentFrame, inWindowFrame] = await Promise.all([
      inContent(viewRef, scrollViewRef),
      inWindow(viewRef),
    ]);
    if (!inContentFrame || !inWindowFrame) return null;

    const scrollTop = contentOffsetRef.current?.y ?? 0;
    const viewportTop = getViewportTop(scrollViewRef) ?? inWindowFrame.y - inContentFrame.y + scrollTop;
    const coveredTop = Math.max(0, barBottom - viewportTop);
    const coveredHeight = getCoveredHeight(getKeyboardHeight(), insets.bottom);
    const floatHeight = floatHeightRef?.current ?? 0;
    const room = Dimensions.get('window').height - coveredHeight - floatHeight - viewportTop;
    const visibleHeight = Math.min(layoutMeasurementRef.current?.height || room, room);
    const barHeight = Math.max(0, insets.top + topNavHeight + subnavHeight - viewportTop);
    const textOffset = Math.max(offset, barHeight + FIELD_MARGIN);
    const textRoom = visibleHeight - textOffset - FIELD_MARGIN;
    writingRoom?.set(textRoom);
    // A long text is about to shrink to its room, and would leave the place where the member touched it.
    const isShrinking =
      writingRoom &&
      coveredHeight > 0 &&
      inContentFrame.height > textRoom + 1 &&
      viewRef.current === getFocusedInput();
    const nextScrollTop = getScrollTopForInput({
      inputTop: inContentFrame.y - coveredTop,
      inputHeight: inContentFrame.height + coveredTop,
      scrollTop,
      visibleHeight,
      ...(isShrinking ? { alignment: 'top', offset: textOffset } : { alignment, offset }),
    });
    if (nextScrollTop !== scrollTop) {
      scrollHandleRef.current?.scrollTo({ y: nextScrollTop, animated: !isReducedMotion() });
    }
    return nextScrollTop;
  };
}

export function useScrollToFocusedInput(options: ScrollToFocusedInputOptions = {}) {
  const { addFocusListener, addContentSizeListener, contentOffsetRef } = useScrollContext();
  const inputRef = useRef<HostInstance>(null);
  const lastScrollTopRef = useRef<number>(null);
  const bringIntoView = useEffectEvent(useBringIntoView(options));

  useEffect(() => {
    if (!addFocusListener) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const followSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(async () => {
        if (!inputRef.current || inputRef.current !== getFocusedInput()) return;
        lastScrollTopRef.current = await bringIntoView(inputRef);
      }, LAYOUT_DELAY);
    };

    const endFocus = addFocusListener(() => {
      inputRef.current = getFocusedInput();
      followSoon();
    });
    const endKeyboard = onKeyboard((height) => {
      if (height > 0) followSoon();
    });
    // A message above the input pushes it down. Whoever has scrolled on since stays there.
    const endGrowth = addContentSizeListener?.(() => {
      const scrollTop = contentOffsetRef.current?.y ?? 0;
      if (Math.abs(scrollTop - (lastScrollTopRef.current ?? Infinity)) < SCROLL_REST) followSoon();
    });
    return () => {
      clearTimeout(timer);
      endFocus();
      endKeyboard();
      endGrowth?.();
    };
  }, [addFocusListener, addContentSizeListener, contentOffsetRef]);
}

interface InputPlace extends ScrollToFocusedInputOptions {
  /** Within the content. */
  readonly inputTop: number;
  readonly inputHeight: number;
  readonly scrollTop: number;
  /** The part of the viewport that the keyboard leaves free. */
  readonly visibleHeight: number;
}

/** The nearest scroll position that shows the input. One taller than the viewport only has to fill it. */
export function getScrollTopForInput(place: InputPlace): number {
  const { inputTop, inputHeight, scrollTop, visibleHeight, alignment, offset = 0 } = place;
  const atTop = inputTop - offset;
  if (alignment === 'top') return Math.max(0, atTop);

  const atBottom = inputTop + inputHeight + offset - visibleHeight;
  const lowest = Math.min(atTop, atBottom);
  const highest = Math.max(atTop, atBottom);
  return Math.max(0, Math.min(Math.max(scrollTop, lowest), highest));
}
