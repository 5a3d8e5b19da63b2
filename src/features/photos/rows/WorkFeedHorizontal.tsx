import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useStore } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';
import { isDigitalImageShotType } from '@/domain/measurements/modelDigitals';
import type { ProfileModelDigital } from '@/domain/profile/profile';
import { fetchAndUpdateWork } from '@/domain/works/useWorkFetcher';
import type { Work } from '@/domain/works/work';
import { isSubmissionCollection } from '@/domain/works/workCollectionStore';
import { getLastNavigationType } from '@/navigation/router';

import { BlurryWorkBackground } from '../BlurryWorkBackground';
import { useLoveWork } from '../useLoveWork';
import { useIsNearScreen } from './useIsNearScreen';
import type { WorkTileOptions } from './WorkFeedHorizontalItem';
import { WorkFeedHorizontalList } from './WorkFeedHorizontalList';
import { getWorkRowEntries } from './workRowLayout';
import { EmptyTile, ErrorTile } from './WorkRowTiles';

export interface WorkFeedHorizontalProps extends WorkTileOptions {
  /** Null until they are loaded. */
  readonly works?: readonly Work[] | null;
  readonly digitals?: readonly ProfileModelDigital[] | null;
  readonly error?: unknown;
  /** Without it, each work is as wide as its picture asks for. */
  readonly workWidth?: number;
  readonly workHeight: number;
  /** The digitals count as one. */
  readonly workLimit?: number;
  readonly paddingLeft?: number;
  readonly paddingBottom?: number;
  readonly align?: 'left' | 'center';
  /** In place of the tile that says that there is nothing. */
  readonly emptyContent?: ReactNode;
  readonly isPublicWork?: boolean;
  readonly showBlurryWorkBackground?: boolean;
  readonly showVideos?: boolean;
  readonly scrollStep?: number;
  /** Adds a tile at the end that leads on. */
  readonly onShowMore?: () => void;
  /** Told once the row comes near the screen, for callers that fetch its works. */
  readonly onNear?: () => void;
}

const MAX_BLURRED_WORKS = 6;

/** A strip of works, scrolled sideways. Away from the screen it only keeps its place. */
export function WorkFeedHorizontal(props: WorkFeedHorizontalProps) {
  const { workHeight, paddingBottom = 0 } = props;
  const viewRef = useRef<View>(null);
  const isNear = useIsNearScreen(viewRef);
  const onNear = useEffectEvent(() => props.onNear?.());
  useEffect(() => {
    if (isNear) onNear();
  }, [isNear]);

  return (
    <View collapsable={false} ref={viewRef} style={{ height: workHeight + paddingBottom }}>
      {isNear ? <RowContent {...props} /> : null}
    </View>
  );
}

function RowContent(props: WorkFeedHorizontalProps) {
  const { works, showVideos, workHeight, workMarginRight = 0, align = 'left', paddingLeft = 0 } = props;
  const digitals = props.digitals?.filter(({ shotType }) => showVideos || isDigitalImageShotType(shotType));
  const entries = getWorkRowEntries({
    works,
    digitals: digitals ?? [],
    workWidth: props.workWidth,
    workHeight,
    workMarginRight,
    workLimit: props.workLimit,
  });
  const [fadeIn] = useState(() => getLastNavigationType() !== 'pop');
  const { limitedMemberModal, ...actions } = useWorkActions(props.collectionId);

  const shownWorks = entries.flatMap(({ item }) => ('work' in item ? item.work : []));
  const lastWork = shownWorks.length <= MAX_BLURRED_WORKS ? shownWorks.at(-1) : undefined;

  return (
    <>
      {props.showBlurryWorkBackground && lastWork ? <BlurryWorkBackground workSlug={lastWork.slug} /> : null}
      {props.error ? (
        <View style={[styles.line, align === 'center' && styles.centered, { paddingLeft }]}>
          <ErrorTile height={workHeight} />
        </View>
      ) : works ? (
        <WorkFeedHorizontalList
          {...props}
          {...actions}
          align={align}
          emptyContent={
            props.emptyContent === undefined ? (
              <EmptyTile
                borderRadius={props.bookendBorderRadius}
                height={workHeight}
                isPublicWork={props.isPublicWork}
              />
            ) : (
              props.emptyContent
            )
          }
          entries={entries}
          fadeIn={fadeIn}
          paddingLeft={paddingLeft}
          workMarginRight={workMarginRight}
        />
      ) : null}
      {limitedMemberModal}
    </>
  );
}

/** What a member can do to a work from its tile. */
function useWorkActions(collectionId: string | undefined) {
  const apiClient = useApiClient();
  const store = useStore();
  const { onToggleLove, limitedMemberModal } = useLoveWork(collectionId);

  return {
    limitedMemberModal,
    onToggleLove,
    onRefreshWork: (slug: string) => {
      const includeLocked = collectionId !== undefined && isSubmissionCollection(collectionId);
      fetchAndUpdateWork({ apiClient, store, slug, includeLocked }).catch(reportError);
    },
  };
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  centered: { justifyContent: 'center' },
});
