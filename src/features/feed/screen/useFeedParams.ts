import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useFeatureFlag } from '@/core/settings/featureFlags';
import { isSensitiveContentRestrictedPlatform } from '@/core/settings/thisPlatform';
import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import { getCustomFeedParams } from '@/features/photos/feedRules';
import { getDefaultFeedParamsForFeedType, parseWorkFeedParams } from '@/features/photos/workFeedParams';
import { leavesOutSensitive } from '@/features/safety/sensitive-content/leavesOutSensitive';
import type { FeedSelection } from '@/navigation/paths/feedTypes';
import { useRouteParams } from '@/navigation/useRouteParams';

interface FeedParamsInputs extends FeedSelection {
  readonly followedGenres: readonly string[] | null;
  readonly refreshedAt: number | null;
}

export function useFeedParams(inputs: FeedParamsInputs) {
  const values = useRouteParams();
  const viewerSlug = getViewerProfile(useSession())?.slug ?? null;
  const isGrouped = useFeatureFlag('experimentalFeeds');
  return getFeedParams({ ...inputs, values, viewerSlug, isGrouped });
}

interface FeedParamsSources extends FeedParamsInputs {
  /** The route's parameters. */
  readonly values: Readonly<Record<string, unknown>>;
  readonly viewerSlug: string | null;
  readonly isGrouped: boolean;
}

/** How the service is to rank the feed: as its type asks for, unless the route says otherwise. */
export function getFeedParams(sources: FeedParamsSources) {
  const { feedType, categorySlugs, followedGenres, refreshedAt, values, viewerSlug, isGrouped } = sources;

  const defaultParams = {
    ...getDefaultFeedParamsForFeedType(feedType, categorySlugs),
    excludeSensitiveContent: shouldExcludeSensitiveContent([...(followedGenres ?? []), ...categorySlugs]),
  };
  const chosenParams = parseWorkFeedParams({
    values,
    viewerSlug,
    refreshedAt,
    experimentalCategoryFeed: isGrouped ? 'grouped' : null,
    defaults: defaultParams,
  });
  const feedParams = {
    ...chosenParams,
    excludeSensitiveContent: leavesOutSensitive({ areWanted: !chosenParams.excludeSensitiveContent }),
  };
  const hasCustomParams = Object.keys(getCustomFeedParams(feedParams, defaultParams)).length > 0;
  return { defaultParams, feedParams, hasCustomParams };
}

function shouldExcludeSensitiveContent(genres: readonly string[]): boolean {
  const areWanted = genres.some(isSensitiveContentGenre) || !isSensitiveContentRestrictedPlatform();
  return leavesOutSensitive({ areWanted });
}
