import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { DraggableGrid } from '@/ui/controls/DraggableGrid';

import type { EditableWorkSetItem } from '../set/workSet';
import { RearrangeWorkItem } from './RearrangeWorkItem';

interface RearrangeWorkItemsProps {
  /** The same items as long as the grid is there; others begin a grid of their own. */
  readonly items: readonly EditableWorkSetItem[];
  /** Without it nothing can be removed. */
  readonly onRemove?: (itemId: number) => void;
  readonly onChangeOrder: (itemIds: readonly number[]) => void;
}

/** Photos to drag into another order. */
export function RearrangeWorkItems({ items, onRemove, onChangeOrder }: RearrangeWorkItemsProps) {
  const [order, setOrder] = useState(() => items.map(({ id }) => id));
  const numColumns = isMobileWidth(useWindowDimensions().width) ? 2 : 3;
  const data = order.flatMap((id) => {
    const item = items.find((one) => one.id === id);
    return item ? [{ key: id, item }] : [];
  });

  const reorder = (blocks: typeof data) => {
    const ids = blocks.map(({ key }) => key);
    if (ids.every((id, index) => id === order[index])) return;
    setOrder(ids);
    onChangeOrder(ids);
  };

  return (
    <View style={styles.area}>
      <View style={styles.column}>
        <DraggableGrid
          data={data}
          gridStyle={styles.grid}
          handleScroll
          key={numColumns}
          numColumns={numColumns}
          onDragRelease={reorder}
          renderItem={({ item }, place) => (
            <RearrangeWorkItem
              item={item}
              onRemove={onRemove && (() => onRemove(item.id))}
              position={place + 1}
            />
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center' },
  column: { flex: 1, width: '100%', maxWidth: 600, paddingTop: 10, paddingHorizontal: 10 },
  grid: { marginBottom: 50 },
});
