import { useDeferredValue, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { useSession } from '@/core/session/SessionProvider';
import type { Work } from '@/domain/works/work';
import type { WorkCollection } from '@/domain/works/workCollection';
import { shouldShowWorkSecurityInfo } from '@/domain/works/workSecurity';
import { useNavDimensions } from '@/navigation/navDimensions';
import { InertView } from '@/platform/InertView';
import { getSnapProps, SnapStops } from '@/platform/snapScroll';
import { lastWorkFeedItemImageSize, lastWorkSlugNavigatedTo } from '@/ui/navigation/WorkDetailLink';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { useTheme } from '@/ui/theme/themes';

import { WorkDetailItem } from '../item/WorkDetailItem';
import {
  WORK_DETAIL_ITEM_COMMENT_BAR_HEIGHT,
  WorkDetailItemCommentBar,
} from '../item/WorkDetailItemCommentBar';
import { useCommentBarOpacity } from './useCommentBarOpacity';
import { useFocusedWorkTracking } from './useFocusedWorkTracking';
import { useScrolledWork } from './useScrolledWork';
import { useWorkDetailActions } from './useWorkDetailActions';
import { WorkDetailNavArrows } from './WorkDetailNavArrows';
import { WorkDetailOverlays } from './WorkDetailOverlays';
import { WorkDetailSidebar } from './WorkDetailSidebar';
import { getWorkDetailSidebarWidth, shouldShowWorkDetailSidebar } from './workDetailSidebarWidth';
import { getWorksToRender, getWorksWithLayout } from './workLayout';

/** Further than one swipe leads. */
const STOPS_AROUND = 5;

interface WorkDetailScrollerProps {
  /** Never empty. */
  readonly works: readonly Work[];
  readonly entriesBySlug: WorkCollection['entriesBySlug'];
  /** The collection's works are known. */
  readonly fullyLoaded: boolean;
  readonly focusedSlug: string;
  /** The focused work stands before the collection, not in it. */
  readonly focusedWorkIsOrphan: boolean;
  /** The opened work when it stands there, also while another one is focused or the collection is loading. */
  readonly unlistedSlug: string | null;
  readonly containerWidth: number;
  readonly containerHeight: number;
  readonly insets: EdgeInsets;
  readonly collectionId: string;
  /** How many works are built on each side of the focused one. */
  readonly renderThreshold: number;
  readonly routeName: string;
  readonly isModerator: boolean;
  readonly onChangeFocusedWork: (slug: string) => void;
  /** Loads a work again. */
  readonly onRefreshWork: (slug: string) => void;
}

/** One column of works that snaps from work to work, with a sidebar where there is room. */
export function WorkDetailScroller(props: WorkDetailScrollerProps) {
  const { works, entriesBySlug, fullyLoaded, focusedSlug, focusedWorkIsOrphan, collectionId } = props;
  const { containerWidth, containerHeight, insets, renderThreshold, routeName, isModerator } = props;
  const { onChangeFocusedWork, onRefreshWork } = props;
  const { topNavHeight, subnavHeight } = useNavDimensions();
  const headerHeight = insets.top + topNavHeight + subnavHeight;
  const { colors } = useTheme();
  const session = useSession();
  const scrollRef = useRef<ScrollHandle>(null);

  const hasSidebar = shouldShowWorkDetailSidebar(containerWidth);
  const contentWidth = containerWidth - (hasSidebar ? getWorkDetailSidebarWidth(containerWidth) : 0);
  const { worksWithLayout, snapToOffsets } = getWorksWithLayout(works, contentWidth, containerHeight, insets);
  const focusedIndex = getIndex(works, focusedSlug);
  const focused = worksWithLayout[focusedIndex]!;

  // The focus moves at once; what else changes with it is built when there is time.
  const builtAroundIndex = getIndex(works, useDeferredValue(focusedSlug));
  const sidebarWork = worksWithLayout[builtAroundIndex]!.work;
  const { worksToRender, scrollHeight, topPlaceholderHeight } = getWorksToRender(
    worksWithLayout,
    containerHeight,
    insets,
    builtAroundIndex,
    renderThreshold,
  );

  const [isReady, setIsReady] = useState(fullyLoaded);
  if (fullyLoaded && !isReady) setIsReady(true);
  /** Changes when staff have edited a work: its views are made anew. */
  const [adminInfoStamp, setAdminInfoStamp] = useState(0);
  const [openedFrom] = useState({ slug: lastWorkSlugNavigatedTo, imageSize: lastWorkFeedItemImageSize });

  const commentBar = useCommentBarOpacity(focusedSlug);
  const actions = useWorkDetailActions({ collectionId, hasSidebar });
  useFocusedWorkTracking({ work: focused.work, collectionId, onRefreshWork });

  const { handleScroll, step } = useScrolledWork({
    scrollRef,
    worksWithLayout,
    focused,
    containerHeight,
    onChangeFocusedWork,
  });

  const sharedElPrefix =
    routeName === 'profile-item-work-detail' ? `profile-item-${collectionId}-` : undefined;
  const stops = worksWithLayout
    .slice(Math.max(0, focusedIndex - STOPS_AROUND), focusedIndex + STOPS_AROUND + 1)
    .map((stop) => ({ id: stop.work.slug, offset: stop.snapToOffset }));

  return (
    <View style={[styles.columns, { backgroundColor: colors.bg }]}>
      <View style={{ width: contentWidth }}>
        <WindowScrollView
          {...getSnapProps(snapToOffsets)}
          id="window"
          onScroll={handleScroll}
          ref={scrollRef}
          scrollEventThrottle={16}
          shouldRestoreScroll={false}
          showsVerticalScrollIndicator={false}
        >
          <View style={{ height: scrollHeight, backgroundColor: colors.bg }}>
            <View style={{ height: topPlaceholderHeight }} />
            {worksToRender.map(({ work, width, height, topOffset, snapToOffset }) => {
              const isFocused = work.slug === focusedSlug;
              const isOpened = isFocused && work.slug === openedFrom.slug;
              return (
                <InertView
                  inert={!isFocused}
                  key={`${work.slug} ${adminInfoStamp}`}
                  style={[{ height }, isFocused && styles.focused]}
                >
                  <WorkDetailItem
                    collectionEntry={entriesBySlug?.[work.slug]}
                    collectionId={collectionId}
                    containerWidth={contentWidth}
                    doubleTapLove
                    fadeOnBlur
                    fadeOnLoad={isOpened}
                    focused={isFocused}
                    headerOverlap={Math.max(0, headerHeight - (topOffset - snapToOffset))}
                    height={height}
                    isModerator={isModerator}
                    isOrphan={isFocused && focusedWorkIsOrphan}
                    isUnlisted={work.slug === props.unlistedSlug}
                    layout={hasSidebar ? 'large' : 'small'}
                    onRefreshWork={onRefreshWork}
                    onShare={actions.onShare}
                    onShowComments={actions.onShowComments}
                    onShowCredits={actions.onShowCredits}
                    onShowLoves={actions.onShowLoves}
                    onToggleLove={actions.onToggleLove}
                    onZoomEnd={commentBar.show}
                    onZoomStart={commentBar.hide}
                    placeholderSize={isOpened ? (openedFrom.imageSize ?? 'verySmall') : null}
                    sharedElPrefix={sharedElPrefix}
                    showSecurityInfo={work.isPrivate && shouldShowWorkSecurityInfo(session, work)}
                    width={width}
                    work={work}
                  />
                </InertView>
              );
            })}
            {hasSidebar || focused.work.blockStatus ? null : (
              <Animated.View
                style={[
                  styles.commentBar,
                  { top: focused.topOffset + focused.height, opacity: commentBar.opacity },
                ]}
              >
                <WorkDetailItemCommentBar onAddComment={actions.onChangeAddCommentMode} work={focused.work} />
              </Animated.View>
            )}
            <SnapStops stops={stops} />
          </View>
        </WindowScrollView>
        {hasSidebar ? (
          <WorkDetailNavArrows
            containerHeight={containerHeight}
            onNext={() => step(1)}
            onPrevious={() => step(-1)}
          />
        ) : null}
      </View>
      {hasSidebar ? (
        <WorkDetailSidebar
          containerHeight={containerHeight}
          containerWidth={containerWidth}
          key={`${sidebarWork.slug} ${adminInfoStamp}`}
          onRefresh={onRefreshWork}
          work={sidebarWork}
        />
      ) : null}
      {isReady ? (
        <WorkDetailOverlays
          addCommentMode={actions.addCommentMode}
          collectionId={collectionId}
          hasSidebar={hasSidebar}
          onAdminInfoChange={() => setAdminInfoStamp(Date.now())}
          onChangeAddCommentMode={actions.onChangeAddCommentMode}
          onRefreshWork={onRefreshWork}
          work={focused.work}
        />
      ) : null}
      {actions.limitedMemberModal}
    </View>
  );
}

function getIndex(works: readonly Work[], slug: string): number {
  return Math.max(
    0,
    works.findIndex((work) => work.slug === slug),
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  focused: { zIndex: 1 },
  commentBar: {
    position: 'absolute',
    right: 0,
    left: 0,
    zIndex: 2,
    height: WORK_DETAIL_ITEM_COMMENT_BAR_HEIGHT,
  },
});
