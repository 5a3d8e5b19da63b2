import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { splitIntoGroups } from '@/core/lists';

import { useScrollViewObservedItem } from './scrollObserver';

interface VirtualListBlocksProps<Item> {
  readonly id: string;
  readonly items: readonly Item[];
  /** Rows in a block. */
  readonly rows: number;
  /** Items in a row. */
  readonly cols?: number;
  /** The height of one row, margins included. */
  readonly itemHeightApprox: number;
  /** The last block has come into view. It may be called again while it stays there. */
  readonly onEndReached?: () => void;
  readonly children: (block: { items: readonly Item[]; blockIndex: number }) => ReactNode;
}

/** A long list that draws its blocks as they come near the viewport. It stands inside a `ScrollViewObserver`. */
export function VirtualListBlocks<Item>(props: VirtualListBlocksProps<Item>) {
  const { id, items, rows, cols = 1, itemHeightApprox, onEndReached, children } = props;
  const [seenBlocks, setSeenBlocks] = useState<ReadonlySet<number>>(new Set());
  const blocks = splitIntoGroups(items, rows * cols);
  const isEndSeen = seenBlocks.has(blocks.length - 1);

  const onEnd = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (isEndSeen) onEnd();
  }, [isEndSeen, items.length]);

  const onSeen = (blockIndex: number) => {
    setSeenBlocks((seen) => (seen.has(blockIndex) ? seen : new Set(seen).add(blockIndex)));
  };

  return blocks.map((blockItems, blockIndex) => (
    <ObservedBlock
      blankHeight={rows * itemHeightApprox}
      blockIndex={blockIndex}
      id={`${id}-${blockIndex}`}
      key={blockIndex}
      onSeen={onSeen}
    >
      {isNearSeenBlock(seenBlocks, blockIndex) ? children({ items: blockItems, blockIndex }) : null}
    </ObservedBlock>
  ));
}

/** The neighbours of a block in view are drawn ahead; the first block never waits. */
function isNearSeenBlock(seenBlocks: ReadonlySet<number>, blockIndex: number): boolean {
  return blockIndex === 0 || [-1, 0, 1].some((step) => seenBlocks.has(blockIndex + step));
}

interface ObservedBlockProps {
  readonly id: string;
  readonly blockIndex: number;
  readonly blankHeight: number;
  readonly onSeen: (blockIndex: number) => void;
  readonly children: ReactNode;
}

function ObservedBlock({ id, blockIndex, blankHeight, onSeen, children }: ObservedBlockProps) {
  const { isVisible, viewRef } = useScrollViewObservedItem({ id });
  const tellSeen = useEffectEvent(() => onSeen(blockIndex));
  useEffect(() => {
    if (isVisible) tellSeen();
  }, [isVisible]);

  return (
    <View collapsable={false} ref={viewRef} style={children === null ? { height: blankHeight } : undefined}>
      {children}
    </View>
  );
}
