import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { DEFAULT_FEED_TYPE, type FeedType } from '@/navigation/paths/feedTypes';
import type { RouteParams, RouteRecord } from '@/navigation/routeNames';
import { Link } from '@/ui/navigation/Link';

interface ContentCategoryRouteParams {
  readonly slug: string;
  readonly feedType?: FeedType | null;
  /** Further parameters of the feed; they may replace its type and genre. */
  readonly feedParams?: RouteParams;
}

/** The feed of one genre. */
export function getContentCategoryRoute({
  slug,
  feedType,
  feedParams,
}: ContentCategoryRouteParams): RouteRecord {
  return {
    routeName: 'category-feed',
    params: { type: feedType || DEFAULT_FEED_TYPE, category: slug, ...feedParams },
  };
}

interface ContentCategoryLinkProps extends ContentCategoryRouteParams {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

export function ContentCategoryLink({
  slug,
  feedType,
  feedParams,
  style,
  children,
}: ContentCategoryLinkProps) {
  return (
    <Link
      {...getContentCategoryRoute({ slug, feedType, feedParams })}
      accessibilityLabel={getContentCategoryTitleFromSlug(slug)}
      style={style}
    >
      {children}
    </Link>
  );
}
