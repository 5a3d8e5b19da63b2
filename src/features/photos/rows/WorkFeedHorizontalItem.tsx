import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { InvariantError } from '@/core/errors';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import type { RouteRecord } from '@/navigation/routeNames';
import { useTheme } from '@/ui/theme/themes';

import { WorkFeedItem } from '../WorkFeedItem';
import { DigitalsTile } from './DigitalsTile';

/** What all tiles of a row have in common. */
export interface WorkTileOptions {
  readonly collectionId?: string;
  /** Whose digitals the row begins with. */
  readonly profileSlug?: string | null;
  readonly workMarginRight?: number;
  /** Rounds every tile. */
  readonly borderRadius?: number;
  /** Rounds the two ends of the row. */
  readonly bookendBorderRadius?: number;
  readonly isModerator?: boolean;
  readonly showLove?: boolean;
  readonly showPublicationCredit?: boolean;
  readonly renderWorkOverlay?: (work: Work, size: { width: number; height: number }) => ReactNode;
  /** Without it, works don't open. */
  readonly getWorkDetailRoute?: (work: Work, collectionId?: string) => RouteRecord;
}

export interface WorkTileActions {
  readonly onToggleLove: (work: Work) => void;
  readonly onRefreshWork: (slug: string) => void;
}

interface WorkFeedHorizontalItemProps extends WorkTileOptions, WorkTileActions {
  /** A tile holds a work, or all digitals of a model. */
  readonly work?: Work;
  readonly digitals?: readonly ProfileModelDigital[];
  readonly width: number;
  readonly height: number;
  readonly isFirst: boolean;
  readonly isLast: boolean;
  readonly fadeIn: boolean;
}

/** One tile of a row. */
export const WorkFeedHorizontalItem = memo(function WorkFeedHorizontalItem(
  props: WorkFeedHorizontalItemProps,
) {
  const { work, digitals, width, height, isFirst } = props;
  const { colors } = useTheme();
  if (!work && !digitals) throw new InvariantError('Missing work and digitals in WorkFeedHorizontal');
  const corners = getCorners(props);
  const border = {
    backgroundColor: colors.imageBg,
    borderColor: colors.imagePlaceholderBorder,
    borderLeftWidth: isFirst ? 1 : 0,
  };

  return (
    <View style={{ width, height, marginRight: props.workMarginRight }}>
      <View style={[styles.frame, corners]}>
        <View style={[styles.placeholder, corners, border]} />
        {work ? (
          <WorkTile {...props} work={work} />
        ) : digitals ? (
          <DigitalsTile digitals={digitals} height={height} profileSlug={props.profileSlug} />
        ) : null}
      </View>
    </View>
  );
});

function WorkTile(props: WorkFeedHorizontalItemProps & { readonly work: Work }) {
  const { work, width, height, collectionId, getWorkDetailRoute, renderWorkOverlay } = props;
  return (
    <>
      <WorkFeedItem
        collectionId={collectionId}
        fadeIn={props.fadeIn}
        getWorkDetailRoute={
          getWorkDetailRoute ? (opened: Work) => getWorkDetailRoute(opened, collectionId) : undefined
        }
        height={height}
        isModerator={props.isModerator}
        onRefreshWork={props.onRefreshWork}
        onToggleLove={props.onToggleLove}
        sharedElPrefix={`profile-item-${collectionId ?? ''}-`}
        showLove={props.showLove}
        showPublicationCredit={props.showPublicationCredit}
        width={width}
        work={work}
      />
      {renderWorkOverlay?.(work, { width, height })}
    </>
  );
}

function getCorners({
  borderRadius,
  bookendBorderRadius,
  isFirst,
  isLast,
}: WorkFeedHorizontalItemProps): ViewStyle | null {
  if (borderRadius) return { borderRadius };
  if (!bookendBorderRadius) return null;
  const left = isFirst ? bookendBorderRadius : 0;
  const right = isLast ? bookendBorderRadius : 0;
  return {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
}

const styles = StyleSheet.create({
  frame: { width: '100%', height: '100%', overflow: 'hidden' },
  placeholder: {
    ...StyleSheet.absoluteFill,
    borderTopWidth: 1,
    borderRightWidth: 1,
    borderBottomWidth: 1,
  },
});
