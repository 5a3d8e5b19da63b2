import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { HorizontalScrollButtons } from '@/ui/scrolling/HorizontalScroller';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';

import { WorkFeedHorizontalItem, type WorkTileActions, type WorkTileOptions } from './WorkFeedHorizontalItem';
import { getTilesInSight, type WorkFeedHorizontalEntry } from './workRowLayout';
import { MoreTile, TILE_RATIO } from './WorkRowTiles';

interface WorkFeedHorizontalListProps extends WorkTileOptions, WorkTileActions {
  readonly entries: readonly WorkFeedHorizontalEntry[];
  readonly workWidth?: number;
  readonly workHeight: number;
  readonly workMarginRight: number;
  readonly paddingLeft: number;
  readonly align?: 'left' | 'center';
  /** Shown when there are no entries. */
  readonly emptyContent: ReactNode;
  readonly scrollStep?: number;
  readonly fadeIn: boolean;
  /** Adds a tile at the end that leads on. */
  readonly onShowMore?: () => void;
}

const END_SPACE = 15;

/** Scrolls the tiles of a row. Their places are known beforehand: only those in sight are drawn. */
export function WorkFeedHorizontalList(props: WorkFeedHorizontalListProps) {
  const { entries, collectionId, workHeight, workMarginRight, paddingLeft, onShowMore } = props;
  const { width } = useWindowDimensions();
  const [left, setLeft] = useState(0);
  const { first, end } = getTilesInSight(entries, { left, width });

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const next = Math.max(0, nativeEvent.contentOffset.x - paddingLeft);
    const shown = getTilesInSight(entries, { left: next, width });
    if (shown.first !== first || shown.end !== end) setLeft(next);
  };

  const getEnd = (entry: WorkFeedHorizontalEntry | undefined) =>
    entry ? entry.offset + entry.width + workMarginRight : 0;
  const scrollStep = props.scrollStep ?? (props.workWidth ?? workHeight * TILE_RATIO) * 5;

  return (
    <HorizontalScrollButtons
      endDetectedPadding={paddingLeft}
      id="work-feed-horizontal-scroll-buttons"
      scrollStep={scrollStep}
    >
      {() => (
        <ScrollViewWithContext
          contentContainerStyle={[styles.content, props.align === 'center' && styles.centered]}
          horizontal
          id={collectionId && `WorkFeedHorizontal/${collectionId}`}
          onScroll={handleScroll}
          restoreScrollKey={collectionId ? entries.length : undefined}
          scrollEventThrottle={50}
          showsHorizontalScrollIndicator={false}
        >
          <View style={{ width: paddingLeft + (entries[first]?.offset ?? 0) }} />
          {entries.length > 0 ? renderTiles(props, first, end) : props.emptyContent}
          <View style={{ width: getEnd(entries.at(-1)) - getEnd(entries[end - 1]) }} />
          {onShowMore ? (
            <MoreTile borderRadius={props.bookendBorderRadius} height={workHeight} onPress={onShowMore} />
          ) : null}
          <View style={styles.end} />
        </ScrollViewWithContext>
      )}
    </HorizontalScrollButtons>
  );
}

function renderTiles(props: WorkFeedHorizontalListProps, first: number, end: number): ReactNode {
  const { entries } = props;
  return entries
    .slice(first, end)
    .map(({ item, width, height }, index) => (
      <WorkFeedHorizontalItem
        borderRadius={props.borderRadius}
        bookendBorderRadius={props.bookendBorderRadius}
        collectionId={props.collectionId}
        digitals={'digitals' in item ? item.digitals : undefined}
        fadeIn={props.fadeIn}
        getWorkDetailRoute={props.getWorkDetailRoute}
        height={height}
        isFirst={first + index === 0}
        isLast={first + index === entries.length - 1 && !props.onShowMore}
        isModerator={props.isModerator}
        key={'work' in item ? item.work.slug : 'digitals'}
        onRefreshWork={props.onRefreshWork}
        onToggleLove={props.onToggleLove}
        profileSlug={props.profileSlug}
        renderWorkOverlay={props.renderWorkOverlay}
        showLove={props.showLove}
        showPublicationCredit={props.showPublicationCredit}
        width={width}
        work={'work' in item ? item.work : undefined}
        workMarginRight={props.workMarginRight}
      />
    ));
}

const styles = StyleSheet.create({
  content: { minWidth: '100%' },
  centered: { justifyContent: 'center' },
  end: { width: END_SPACE },
});
