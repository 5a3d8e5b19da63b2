import type { ReactNode, RefObject } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FlatListWithContext } from './FlatListWithContext';
import type { ScrollHandle } from './ScrollContext';
import { ScrollView, type ScrollViewProps } from './ScrollView';

interface ItemStripProps<Item> {
  readonly id: string;
  readonly height: number;
  readonly paddingLeft?: number;
  readonly items: readonly Item[];
  readonly itemWidth?: number;
  readonly renderItem?: (entry: { item: Item; index: number }) => ReactNode;
  readonly getItemKey?: (item: Item, index: number) => string;
}

interface HorizontalScrollerProps<Item> extends Omit<ItemStripProps<Item>, 'items'> {
  readonly items?: readonly Item[] | null;
  /** How far the arrows of a wide window scroll; a phone shows none. */
  readonly scrollStep?: number;
  readonly children?: ReactNode;
}

/** A horizontal strip of cards: a few `children`, or any number of `items`. */
export function HorizontalScroller<Item>(props: HorizontalScrollerProps<Item>) {
  const { id, height, paddingLeft = 0, items, scrollStep = 800, children } = props;
  if (!children && !items) throw new InvariantError('Missing children and items');

  return (
    <HorizontalScrollButtons id={`${id}-scroll-buttons`} scrollStep={scrollStep} style={{ height }}>
      {(scrollHandlers) =>
        children ? (
          <ScrollView
            {...scrollHandlers}
            horizontal
            id={id}
            scrollEventThrottle={400}
            showsHorizontalScrollIndicator={false}
            style={{ height }}
          >
            <View style={{ width: paddingLeft }} />
            {children}
          </ScrollView>
        ) : (
          <ItemStrip {...props} items={items ?? []} />
        )
      }
    </HorizontalScrollButtons>
  );
}

function ItemStrip<Item>(props: ItemStripProps<Item>) {
  const { id, height, paddingLeft = 0, items, itemWidth = 0, renderItem, getItemKey } = props;
  const { colors, isMobile } = useTheme();
  if (!renderItem) throw new InvariantError('Missing renderItem');

  return (
    <FlatListWithContext
      ListEmptyComponent={
        <View style={[styles.empty, { width: itemWidth, height, backgroundColor: colors.panel1 }]}>
          <Text center color={colors.muted} size={14}>
            {t('noResults')}
          </Text>
        </View>
      }
      ListHeaderComponent={<View style={{ width: paddingLeft }} />}
      data={items}
      getItemLayout={(_items, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
      horizontal
      id={id}
      initialNumToRender={isMobile ? 3 : 5}
      initialScrollIndex={0}
      keyExtractor={getItemKey}
      renderItem={({ item, index }) => (
        <View collapsable={false} style={itemWidth ? { width: itemWidth } : undefined}>
          {renderItem({ item, index })}
        </View>
      )}
      restoreScrollKey={items.length}
      scrollEventThrottle={100}
      showsHorizontalScrollIndicator={false}
      windowSize={isMobile ? 3 : 1.5}
    />
  );
}

/** What a strip reports to its arrows. */
type ScrollHandlers = Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange'> & {
  readonly onLayoutChange?: ScrollViewProps['onLayout'];
};

interface HorizontalScrollButtonsProps {
  readonly id?: string;
  readonly scrollRef?: RefObject<ScrollHandle | null>;
  readonly scrollStep?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly paddingHorizontal?: number;
  readonly iconSize?: number;
  readonly endDetectedPadding?: number;
  readonly children: (scrollHandlers: ScrollHandlers) => ReactNode;
}

/** Arrows beside a strip, for a mouse. Fingers need none: on a phone it only holds the strip. */
export function HorizontalScrollButtons({ style, children }: HorizontalScrollButtonsProps) {
  return <View style={style}>{children({})}</View>;
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
