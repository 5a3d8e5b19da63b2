import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import { getCustomFeedParams, getFeedTitle } from '@/features/photos/feedRules';
import { ContentCategoryFollowBanner } from '@/features/photos/genres/ContentCategoryFollowBanner';
import type { WorkFeedParams } from '@/features/photos/workFeedParams';
import { SensitiveContentPolicyChecker } from '@/features/safety/sensitive-content/SensitiveContentPolicyChecker';
import { LimitedMemberPromptBanner } from '@/member/limited/LimitedMemberPromptBanner';
import { shouldShowLimitedMemberPromptBanner } from '@/member/limited/limitedMemberRules';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { useRefocused } from '@/navigation/focus';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useRouter } from '@/navigation/router';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { isReducedMotion } from '@/platform/motion';
import { Nav } from '@/ui/navigation/Nav';
import { PullToRefresh } from '@/ui/scrolling/PullToRefresh';
import type { ScrollHandle } from '@/ui/scrolling/ScrollContext';
import { useStartAtTop } from '@/ui/scrolling/useStartAtTop';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { LightTheme, ScreenTheme } from '@/ui/theme/themes';

import { FollowingWorkFeed } from '../following/FollowingWorkFeed';
import { useInitialWork } from '../grid/useInitialWork';
import { WorkFeed } from '../WorkFeed';
import { CustomParamsBar } from './CustomParamsBar';
import { FeedHeaderOverlay, HEADER_HEIGHT } from './FeedHeaderOverlay';
import { FeedParamsFormModal } from './FeedParamsFormModal';
import { FeedPostButton } from './FeedPostButton';
import { FeedScreenHeader } from './FeedScreenHeader';
import { useFeed } from './useFeed';
import { useHidingHeader } from './useHidingHeader';

/** The feed tab, and the feed of one genre that opens above other screens. */
export function FeedScreen() {
  const isCategoryFeedScreen = useRoute().name === 'category-feed';
  const session = useSession();
  const { setParams } = useRouter();
  const { width, height } = useWindowDimensions();
  const { insets, topNavHeight, bottomNavHeight } = useNavDimensions();
  const scrollRef = useRef<ScrollHandle>(null);
  const [isTuning, setIsTuning] = useState(false);
  const header = useHidingHeader();

  const feed = useFeed();
  const { feedType, categorySlugs, collection, collectionId, refresh, refreshedAt } = feed;
  const isFollowing = feedType === 'following';
  const workDetailRouteName = isCategoryFeedScreen ? 'list-work-detail' : 'feed-work-detail';

  useInitialWork({ ...collection, collectionId, workDetailRouteName });
  useUnfinishedOnboardingCheck();
  useTrackPageView(
    {
      title: getFeedTitle(feedType, categorySlugs),
      contentGroup: 'work-list',
      eventType: feedType === 'popular' ? 'viewedFeed' : `viewedFeed${ucFirst(feedType)}`,
    },
    [feedType],
  );
  // The member may have followed genres elsewhere: then another feed follows. Otherwise they find their place again.
  useRefocused(() => {
    if (feed.lacksGenres) feed.refreshGenres();
  });
  useStartAtTop(scrollRef, [feedType, categorySlugs[0], refreshedAt].join());
  const shownList = JSON.stringify([collectionId, feed.feedParams]);
  useNewList(feed.revalidate && collection.loaded ? shownList : null, () => {
    if (header.getOffset() > height) scrollRef.current?.scrollTo({ y: 0, animated: false });
  });
  useTabRepress((stamp) => {
    if (header.getOffset() > 0) scrollRef.current?.scrollTo({ y: 0, animated: !isReducedMotion() });
    else refresh(stamp);
  });

  const cleared = Object.fromEntries(Object.keys(feed.defaultParams).map((name) => [name, undefined]));
  const applyParams = (params: WorkFeedParams) =>
    setParams({ ...cleared, ...getCustomFeedParams(params, feed.defaultParams) });

  const isLimited = shouldShowLimitedMemberPromptBanner(session);
  const top = insets.top + topNavHeight;

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav leftContent={isCategoryFeedScreen ? undefined : null} subnavZindex={2} touchThrough />
        <FeedHeaderOverlay header={header} top={top}>
          <FeedScreenHeader
            categorySlugs={categorySlugs}
            feedParams={feed.feedParams}
            feedType={feedType}
            isCategoryFeedScreen={isCategoryFeedScreen}
            onShowParams={() => setIsTuning(true)}
            refreshWorks={refresh}
          />
        </FeedHeaderOverlay>
        <WindowScrollView
          id="feed"
          onMomentumScrollEnd={header.onScroll}
          onScroll={header.onScroll}
          ref={scrollRef}
          refreshControl={<PullToRefresh onRefresh={refresh} progressViewOffset={top + HEADER_HEIGHT} />}
          restoreScrollKey={collection.works?.length ?? 0}
          scrollEventThrottle={100}
          shouldRestoreScroll={(savedKey) => (collection.works?.length ?? 0) >= (Number(savedKey) || 0)}
          showsVerticalScrollIndicator={false}
        >
          <View style={{ height: top + HEADER_HEIGHT }} />
          {feed.hasCustomParams ? (
            <CustomParamsBar onOpen={() => setIsTuning(true)} onReset={() => setParams(cleared)} />
          ) : null}
          {isLimited ? (
            <View style={styles.limited}>
              <LimitedMemberPromptBanner viewerSession={session} />
            </View>
          ) : null}
          {feed.lacksGenres && !isLimited ? (
            <ContentCategoryFollowBanner
              onDone={refresh}
              text={t('followGenresToSeePhotos')}
              type="primary"
            />
          ) : null}
          {isFollowing ? (
            isLoggedIn(session) && (
              <FollowingWorkFeed
                coll={collection}
                collectionId={collectionId}
                isCategoryFeedScreen={isCategoryFeedScreen}
                refreshKey={refreshedAt === null ? null : String(refreshedAt)}
                revalidate={feed.revalidate}
                viewingProfile={session.profile}
              />
            )
          ) : (
            <WorkFeed
              {...collection}
              collectionId={collectionId}
              containerHeight={height}
              containerWidth={width}
              insetBottom={bottomNavHeight}
              insetTop={top}
              isModerator={isModeratorAdmin(session)}
              key={refreshedAt}
              minCols={3}
              paddingBottom={200}
              workDetailRouteName={workDetailRouteName}
            />
          )}
        </WindowScrollView>
        <FeedPostButton categorySlug={categorySlugs[0] ?? null} header={header} />
      </View>
      <SensitiveContentPolicyChecker />
      {isTuning ? (
        <LightTheme>
          <FeedParamsFormModal
            defaultParams={feed.defaultParams}
            feedParams={feed.feedParams}
            onChangeFeedParams={applyParams}
            onClose={() => setIsTuning(false)}
          />
        </LightTheme>
      ) : null}
    </ScreenTheme>
  );
}

/**
 * Runs when a list has come in place of the last one, which the member may have gone on in: the new one is shorter. One that
 * is only read again, such as after a block, reaches as far as before.
 */
function useNewList(loadedList: string | null, onArrival: () => void) {
  const handle = useEffectEvent(onArrival);
  const arrivedRef = useRef<string | null>(null);
  useLayoutEffect(() => {
    if (loadedList === null || loadedList === arrivedRef.current) return;
    arrivedRef.current = loadedList;
    handle();
  }, [loadedList]);
}

/** Runs when the member presses the feed's tab while the feed is in front. */
function useTabRepress(onRepress: (stamp: unknown) => void) {
  const { refreshedAt } = useRouteParams();
  const handledRef = useRef(refreshedAt);
  const handle = useEffectEvent(onRepress);

  useEffect(() => {
    if (!refreshedAt || refreshedAt === handledRef.current) return;
    handledRef.current = refreshedAt;
    handle(refreshedAt);
  }, [refreshedAt]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  limited: { paddingHorizontal: 10, paddingBottom: 20 },
});
