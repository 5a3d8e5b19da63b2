import { createContext, type Ref, use, useImperativeHandle } from 'react';
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';

import { SheetScrollDetector } from '@/platform/SheetScrollDetector';
import type { SheetDrag } from '@/platform/SheetScrollDetector.types';

/** The movement of the sheet around a view. */
export const SheetDragContext = createContext<SheetDrag | null>(null);

/** How often, in milliseconds, the sheet learns where its content stands. */
const SCROLL_EVENT_THROTTLE = 16;

/** A scroll view that shares the finger with the sheet it stands in. */
export function SheetScrollView({ ref, ...props }: ScrollViewProps & { readonly ref?: Ref<ScrollView> }) {
  const drag = use(SheetDragContext);
  const scrollRef = useAnimatedRef<ScrollView>();
  useImperativeHandle(ref, () => scrollRef.current as ScrollView, [scrollRef]);

  const scrollView = (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      {...props}
      ref={scrollRef}
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
    />
  );
  return drag ? (
    <SheetScrollDetector drag={drag} scrollRef={scrollRef}>
      {scrollView}
    </SheetScrollDetector>
  ) : (
    scrollView
  );
}

/** The same for a long list. */
export function SheetFlatList<Item>({
  ref,
  ...props
}: FlatListProps<Item> & { readonly ref?: Ref<FlatList<Item>> }) {
  const drag = use(SheetDragContext);
  const listRef = useAnimatedRef<FlatList<Item>>();
  useImperativeHandle(ref, () => listRef.current as FlatList<Item>, [listRef]);

  const list = (
    <FlatList
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      {...props}
      ref={listRef}
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
    />
  );
  return drag ? (
    <SheetScrollDetector drag={drag} scrollRef={listRef}>
      {list}
    </SheetScrollDetector>
  ) : (
    list
  );
}
