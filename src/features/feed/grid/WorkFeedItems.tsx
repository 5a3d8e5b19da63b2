import { type ComponentType, memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Work } from '@/domain/works/work';
import { WorkFeedItem, type WorkFeedItemProps } from '@/features/photos/WorkFeedItem';
import { plainBox } from '@/platform/plainBox';
import { useTheme } from '@/ui/theme/themes';

import type { WorkWithLayout } from './workFeedLayout';

/** What the grid hands to each of its items; `onToggleMute` is for those that bring their own button. */
export interface WorkFeedItemComponentProps extends WorkFeedItemProps {
  readonly onToggleMute?: (work: Work) => void;
}

/** What all items of a grid share. */
export interface SharedItemProps extends Omit<
  WorkFeedItemComponentProps,
  'work' | 'width' | 'height' | 'frame' | 'focused' | 'backgroundColor'
> {
  readonly itemComponent?: ComponentType<WorkFeedItemComponentProps>;
  readonly renderWorkOverlay?: (record: WorkWithLayout, hovered: boolean) => ReactNode;
  readonly borderRadius?: number;
  readonly isInSight: (record: WorkWithLayout) => boolean;
}

interface WorkFeedItemsProps {
  readonly worksToRender: readonly WorkWithLayout[];
  readonly numCols: number;
  readonly focusedSlug: string | null | undefined;
  readonly itemProps: SharedItemProps;
}

/** The works around the visible part. Those that stay in it while the member scrolls are not drawn again. */
export function WorkFeedItems({ worksToRender, numCols, focusedSlug, itemProps }: WorkFeedItemsProps) {
  return (
    <>
      {worksToRender.map((record) => (
        <WorkFeedPlace
          focused={record.work.slug === focusedSlug}
          isInTopRow={record.index < numCols}
          itemProps={itemProps}
          key={record.work.slug}
          record={record}
        />
      ))}
    </>
  );
}

interface WorkFeedPlaceProps {
  readonly record: WorkWithLayout;
  readonly isInTopRow: boolean;
  readonly focused: boolean;
  readonly itemProps: SharedItemProps;
}

const WorkFeedPlace = memo(function WorkFeedPlace(props: WorkFeedPlaceProps) {
  const { record, isInTopRow, focused, itemProps } = props;
  const { itemComponent: Item = WorkFeedItem, renderWorkOverlay, borderRadius, ...shared } = itemProps;
  const { isInSight, fadeIn, ...sharedProps } = shared;
  const { work, column, left, top, width, height } = record;
  const { colors } = useTheme();
  // Most tiles are made a screen below the edge, where a fade would only cost.
  const [fadesIn] = useState(() => fadeIn !== false && isInSight(record));

  // The picture covers the place's lines. Those at its left and top would push it aside.
  const frame = { width, height, marginLeft: column === 0 ? -1 : 0, marginTop: isInTopRow ? -1 : 0 };
  const item = (
    <Item
      {...sharedProps}
      backgroundColor={colors.imageBg}
      fadeIn={fadesIn}
      focused={focused}
      frame={borderRadius ? undefined : frame}
      height={height}
      width={width}
      work={work}
    />
  );
  return (
    <View
      style={[
        styles.place,
        column === 0 && styles.leftmost,
        isInTopRow && styles.topmost,
        {
          left,
          top,
          width,
          height,
          backgroundColor: colors.imageBg,
          borderColor: focused ? 'transparent' : colors.imagePlaceholderBorder,
          borderRadius,
        },
      ]}
    >
      {borderRadius ? <View style={[styles.clip, frame, { borderRadius }]}>{item}</View> : item}
      {renderWorkOverlay ? (
        <View style={[styles.overlay, frame]}>{renderWorkOverlay(record, false)}</View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { ...plainBox, position: 'absolute', borderRightWidth: 1, borderBottomWidth: 1 },
  leftmost: { borderLeftWidth: 1 },
  topmost: { borderTopWidth: 1 },
  clip: { overflow: 'hidden' },
  overlay: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
});
