import isDeepEqual from 'fast-deep-equal';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';

import { splitIntoGroups } from '@/core/lists';
import { inContent } from '@/platform/measure';

import { type BlocksNear, getBlocksBetween } from './blocksNearViewport';
import { useScrollContext } from './ScrollContext';

/** How far beyond the viewport blocks are drawn ahead, in viewports. */
const MARGIN = 1;

interface VirtualListBlocksProps<Item> {
  readonly id: string;
  readonly items: readonly Item[];
  /** Rows in a block. */
  readonly rows: number;
  /** Items in a row. */
  readonly cols?: number;
  /** The height of one row, margins included. */
  readonly itemHeightApprox: number;
  /** The last block has come near. It may be called again while it stays there. */
  readonly onEndReached?: () => void;
  readonly children: (block: { items: readonly Item[]; blockIndex: number }) => ReactNode;
}

/** A long list within a scroll view: only the blocks near the viewport are drawn, the others keep their room. */
export function VirtualListBlocks<Item>(props: VirtualListBlocksProps<Item>) {
  const { id, items, rows, cols = 1, itemHeightApprox, onEndReached, children } = props;
  const blocks = splitIntoGroups(items, rows * cols);
  const { viewRef, near, isPlaced, onBlockHeight } = useBlocksNear(blocks.length, rows * itemHeightApprox);
  const isEndNear = isPlaced && near.end >= blocks.length;

  const onEnd = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (isEndNear) onEnd();
  }, [isEndNear, items.length]);

  return (
    <View collapsable={false} id={id} ref={viewRef}>
      <View style={{ height: near.roomBefore }} />
      {blocks.slice(near.first, near.end).map((blockItems, index) => {
        const blockIndex = near.first + index;
        return (
          <View
            key={blockIndex}
            onLayout={(event) => onBlockHeight(blockIndex, event.nativeEvent.layout.height)}
          >
            {children({ items: blockItems, blockIndex })}
          </View>
        );
      })}
      <View style={{ height: near.roomAfter }} />
    </View>
  );
}

function useBlocksNear(count: number, usualHeight: number) {
  const scroll = useScrollContext();
  const { addListener, addContentSizeListener } = scroll;
  const viewRef = useRef<View>(null);
  const [heights] = useState(() => new Map<number, number>());
  /** Where the list begins in the scrolled content; null until that is known. */
  const listTopRef = useRef<number | null>(null);
  const [near, setNear] = useState<BlocksNear | null>(null);

  const look = useEffectEvent(() => {
    const listTop = listTopRef.current;
    if (listTop === null) return;
    // Before its first layout, the scroll view is taken to fill the window.
    const height = scroll.layoutMeasurementRef.current?.height || Dimensions.get('window').height;
    const top = (scroll.contentOffsetRef.current?.y ?? 0) - listTop;
    const found = getBlocksBetween(
      { count, heights, usualHeight },
      { top: top - MARGIN * height, bottom: top + (1 + MARGIN) * height },
    );
    setNear((last) => (isDeepEqual(last, found) ? last : found));
  });

  const findPlace = useEffectEvent(async () => {
    const frame = await inContent(viewRef, scroll.scrollViewRef);
    if (!frame?.height) return; // a screen under others may be folded up
    listTopRef.current = frame.y;
    look();
  });

  useEffect(() => {
    if (!addListener) return undefined;
    void findPlace();
    const endScroll = addListener(() => look());
    const endContentSize = addContentSizeListener?.(() => void findPlace());
    return () => {
      endScroll();
      endContentSize?.();
    };
  }, [addListener, addContentSizeListener]);

  useEffect(() => look(), [count, usualHeight]);

  const [windowHeight] = useState(() => Dimensions.get('window').height);
  const atFirst = addListener ? Math.min(count, Math.ceil(windowHeight / usualHeight)) : count;
  const isKnown = near !== null && near.first < count;
  return {
    viewRef,
    near: isKnown
      ? near
      : { first: 0, end: atFirst, roomBefore: 0, roomAfter: (count - atFirst) * usualHeight },
    isPlaced: isKnown || !addListener,
    /** A height that was not expected changes the content's size, which is heard of above. */
    onBlockHeight: (index: number, height: number) => {
      if (height > 0) heights.set(index, height);
    },
  };
}
