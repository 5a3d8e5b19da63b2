import type { ContentCategory } from '@/features/feed/contentCategory';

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
