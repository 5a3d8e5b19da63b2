import { createContext, type Ref, use, useImperativeHandle } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';

import { SheetScrollDetector } from '@/platform/SheetScrollDetector';
import type { SheetDrag, SheetScrollDetectorProps } from '@/platform/SheetScrollDetector.types';
import { KEEP_ROWS } from '@/ui/scrolling/FlatListWithContext';

/** The movement of the sheet around a view. */
export const SheetDragContext = createContext<SheetDrag | null>(null);

const SHARED_PROPS = {
  keyboardShouldPersistTaps: 'handled',
  overScrollMode: 'never',
} as const;
/** How often, in milliseconds, the sheet learns where its content stands. */
const SCROLL_EVENT_THROTTLE = 16;

/** A scroll view that shares the finger with the sheet it stands in. */
export function SheetScrollView({ ref, ...props }: ScrollViewProps & { readonly ref?: Ref<ScrollView> }) {
  const scrollRef = useAnimatedRef<ScrollView>();
  useImperativeHandle(ref, () => scrollRef.current as ScrollView, [scrollRef]);

  return (
    <SharedTouch scrollRef={scrollRef}>
      <ScrollView {...SHARED_PROPS} {...props} ref={scrollRef} scrollEventThrottle={SCROLL_EVENT_THROTTLE} />
    </SharedTouch>
  );
}

/** The same for a long list. */
export function SheetFlatList<Item>({
  ref,
  ...props
}: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) {
  const listRef = useAnimatedRef<FlatList<Item>>();
  useImperativeHandle(ref, () => listRef.current as FlatList<Item>, [listRef]);

  return (
    <SharedTouch scrollRef={listRef}>
      <FlatList
        {...KEEP_ROWS}
        {...SHARED_PROPS}
        {...props}
        ref={listRef}
        scrollEventThrottle={SCROLL_EVENT_THROTTLE}
      />
    </SharedTouch>
  );
}

function SharedTouch({ scrollRef, children }: Omit<SheetScrollDetectorProps, 'drag'>) {
  const drag = use(SheetDragContext);
  if (!drag) return children;
  return (
    <SheetScrollDetector drag={drag} scrollRef={scrollRef}>
      {children}
    </SheetScrollDetector>
  );
}
