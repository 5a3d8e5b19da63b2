import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { isRecord } from '@/core/errors';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore } from '@/core/store/store';
import { useLatestRef } from '@/core/useLatestRef';
import { fetchAndUpdateWork } from '@/domain/works/useWorkFetcher';
import type { FeedRow, Work } from '@/domain/works/work';
import type { WorkCollection } from '@/domain/works/workCollection';
import { isSubmissionCollection } from '@/domain/works/workCollectionStore';
import { useScrollPace } from '@/features/photos/scrollPace';
import { useLoveWork } from '@/features/photos/useLoveWork';
import { toggleWorkMuted } from '@/member/staff/useToggleWorkMuted';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { getLastNavigationType, useRouter } from '@/navigation/router';
import type { Point } from '@/ui/scrolling/ScrollContext';
import { useTheme } from '@/ui/theme/themes';

import { useContainerTop } from './grid/useContainerTop';
import { useGridScroll } from './grid/useGridScroll';
import { useIsInSight } from './grid/useIsInSight';
import { useRenderWindow } from './grid/useRenderWindow';
import { useWorkFeedLayout } from './grid/useWorkFeedLayout';
import { type SharedItemProps, WorkFeedItems } from './grid/WorkFeedItems';
import { WorkFeedModals } from './grid/WorkFeedModals';
import { WorkFeedStatus } from './grid/WorkFeedStatus';

export interface WorkFeedHandle {
  /** Opens the work at a point, measured from the grid's top left corner. */
  readonly selectWorkAtPoint: (point: Point) => void;
}

export interface WorkFeedProps extends Pick<
  SharedItemProps,
  | 'isModerator'
  | 'showLove'
  | 'showPublicationCredit'
  | 'itemComponent'
  | 'renderWorkOverlay'
  | 'borderRadius'
> {
  readonly ref?: Ref<WorkFeedHandle>;
  readonly collectionId: string;
  /** Absent while nothing is loaded. */
  readonly works?: readonly Work[] | null;
  readonly entriesBySlug?: WorkCollection['entriesBySlug'];
  /** The works still belong to another collection. */
  readonly stale?: boolean;
  readonly loading?: boolean;
  readonly error?: unknown;
  /** The work that a detail screen shows: the grid keeps it in sight. */
  readonly focusedSlug?: string | null;
  readonly fetchMore?: () => void;
  readonly workDetailRouteName: string;
  readonly containerWidth: number;
  /** The height of the visible part; the insets are covered by bars. */
  readonly containerHeight: number;
  readonly insetTop: number;
  readonly insetBottom: number;
  readonly paddingBottom?: number;
  readonly minCols: number;
  readonly gap?: number;
  readonly workHeaderHeight?: number;
  readonly workFooterHeight?: number;
  /** Draws the works as ones that others don't see. */
  readonly hidden?: boolean;
  readonly backgroundColor?: string;
  readonly noResultsContent?: ReactNode;
  readonly onChangeContainerTop?: (top: number) => void;
}

/** Works in columns, each in its own proportions. Only those around the visible part are mounted. */
export function WorkFeed({ ref, ...props }: WorkFeedProps) {
  const { collectionId, works, stale, focusedSlug, workDetailRouteName } = props;
  const { containerHeight, insetTop, insetBottom, paddingBottom = 0 } = props;
  const { colors } = useTheme();
  const { navigate, prefetch } = useRouter();
  const containerRef = useRef<View>(null);
  const [fadeIn] = useState(() => getLastNavigationType() !== 'pop');

  const layout = useWorkFeedLayout(props);
  const [containerTop, measureTop] = useContainerTop(containerRef, props);
  const scroll = useGridScroll();
  const worksToRender = useRenderWindow({ ...props, ...layout, scroll, containerTop });
  useEffect(() => prefetch(workDetailRouteName), [prefetch, workDetailRouteName]);

  const isInSight = useIsInSight(containerTop ?? insetTop, containerHeight);
  const pace = useScrollPace(containerHeight);
  const { actions, limitedMemberModal } = useItemActions(props);
  useImperativeHandle(ref, () => ({
    selectWorkAtPoint({ x, y }) {
      const place = layout.worksWithLayout.find(
        ({ left, top, right, bottom }) => left <= x && x <= right && top <= y && y <= bottom,
      );
      if (place) navigate(actions.getWorkDetailRoute(place.work));
      else console.log('No matching work found for point', { x, y });
    },
  }));

  const itemProps: SharedItemProps = {
    ...actions,
    collectionId,
    fadeIn,
    isInSight,
    pace,
    isModerator: props.isModerator,
    showLove: props.showLove,
    showPublicationCredit: props.showPublicationCredit,
    itemComponent: props.itemComponent,
    renderWorkOverlay: props.renderWorkOverlay,
    borderRadius: props.borderRadius,
  };
  const backgroundColor = props.backgroundColor ?? colors.bg;
  const opacity = props.hidden ? 0.5 : 1;

  return (
    <>
      <View
        onLayout={() => {
          measureTop();
          scroll.catchUp();
        }}
        ref={containerRef}
        style={{ height: layout.totalHeight, backgroundColor, opacity: stale ? 0 : opacity, zIndex: 1 }}
      >
        <WorkFeedItems
          focusedSlug={focusedSlug}
          itemProps={itemProps}
          numCols={layout.numCols}
          worksToRender={worksToRender}
        />
      </View>
      <View style={{ paddingBottom: insetBottom + paddingBottom, backgroundColor }}>
        <WorkFeedStatus {...props} />
      </View>
      <WorkFeedModals collectionId={collectionId} works={works} />
      {limitedMemberModal}
    </>
  );
}

/** What a tile can do. The actions stay the same when works are added, so that no tile is drawn again for them. */
function useItemActions({ collectionId, entriesBySlug, workDetailRouteName }: WorkFeedProps) {
  const apiClient = useApiClient();
  const store = useStore();
  const { onToggleLove, limitedMemberModal } = useLoveWork(collectionId);
  const entriesRef = useLatestRef(entriesBySlug);

  const onRefreshWork = (slug: string) => {
    const includeLocked = isSubmissionCollection(collectionId);
    fetchAndUpdateWork({ apiClient, store, slug, includeLocked }).catch((error: unknown) =>
      console.log('Failed to refresh work', slug, error),
    );
  };
  const onToggleMute = (work: Work) => void toggleWorkMuted(work, { apiClient, store });
  const getRoute = (work: Work) => {
    const entry = getOwn(entriesRef.current, work.slug);
    const editorialId = isRecord(entry) ? (entry as Partial<FeedRow>).editorialId : null;
    const subcollectionId = editorialId ? `editorial/${editorialId}` : null;
    return getWorkDetailRoute(work.slug, workDetailRouteName, { collectionId, subcollectionId });
  };

  return {
    actions: { onToggleLove, onToggleMute, onRefreshWork, getWorkDetailRoute: getRoute },
    limitedMemberModal,
  };
}
