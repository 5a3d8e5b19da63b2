import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';

import type { ContentCategory } from './contentCategory';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly topContentCategoriesByOpenCalls?: readonly ContentCategoryOpenCallsDetail[] | null;
    readonly topContentCategories?: {
      readonly timespanDays: number;
      readonly limit: number;
      readonly data: readonly ContentCategoryWithTrendCount[];
    } | null;
  }
}

/** How far back the works of a genre are counted, in the whole app. */
export const CONTENT_CATEGORY_TIMESPAN_DAYS = 60;

const MONTH_DAYS = 30;
const DAY = 86_400_000;

/** A genre with its counts, as the service sends it. */
export interface ContentCategoryContentCountsDetail {
  readonly contentCategory: ContentCategory;
  readonly trendingWorkCount?: number;
  readonly followingCount?: number;
}

/** A genre with its counts, as lists show it. */
export interface ContentCategoryWithTrendCount {
  readonly slug: string;
  readonly label: string;
  readonly postsPerMonth: number | null;
  readonly followerCount: number | null;
  /** Null when unknown. */
  readonly followed: boolean | null;
}

export interface ContentCategoryOpenCallsDetail {
  readonly contentCategory: ContentCategory;
  readonly openCallForWorkCount: number;
}

/** Where a count that covers the last days begins, in milliseconds. */
export function getTimespanStart(timespanDays: number): number {
  return Date.now() - DAY * timespanDays;
}

export function getContentCategoriesWithTrendCount({
  cats,
  timespanDays,
}: {
  readonly cats: readonly ContentCategoryContentCountsDetail[];
  readonly timespanDays: number;
}): ContentCategoryWithTrendCount[] {
  return cats.map(({ contentCategory, trendingWorkCount, followingCount }) => ({
    slug: contentCategory.slug,
    label: getContentCategoryTitleFromSlug(contentCategory.slug),
    postsPerMonth:
      typeof trendingWorkCount === 'number'
        ? Math.ceil((trendingWorkCount / timespanDays) * MONTH_DAYS)
        : null,
    followerCount: followingCount || null,
    followed: typeof contentCategory.followed === 'boolean' ? contentCategory.followed : null,
  }));
}
