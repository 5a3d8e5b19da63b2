import { getApprovedGenreOptions, isSensitiveContentGenre } from '@/core/vocabulary/genres';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';

import {
  compareByPosts,
  sortFollowedFirst,
  type TopContentCategoriesOptions,
  type TopContentCategoriesResult,
  useTopContentCategoriesFetcher,
} from './useTopContentCategoriesFetcher';

/** Genres of bare skin are busier than they are wanted at the top of a list. */
const REVEALING_SHARE = 0.25;

interface TopApprovedGenresOptions extends TopContentCategoriesOptions {
  /** Gives the plain list of genres, without a request and without counts. */
  readonly skipTopFetch?: boolean;
}

/** Every approved genre with its counts, the busiest first. */
export function useTopApprovedGenresFetcher({
  skipTopFetch = false,
  ...options
}: TopApprovedGenresOptions = {}): TopContentCategoriesResult {
  const top = useTopContentCategoriesFetcher({ enabled: !skipTopFetch, ...options });
  const topCategories = skipTopFetch ? [] : top.req.data;
  if (!topCategories) return top;

  const genres = joinApprovedGenres(topCategories);
  const data = options.boostFollowed ? sortFollowedFirst(genres) : genres.slice().sort(compareByPosts);
  return { ...top, req: { ...top.req, data } };
}

function joinApprovedGenres(
  topCategories: readonly ContentCategoryWithTrendCount[],
): ContentCategoryWithTrendCount[] {
  const topBySlug = new Map(topCategories.map((category) => [category.slug, category]));
  return getApprovedGenreOptions().map(({ value: slug, label }) => {
    const top = topBySlug.get(slug);
    return {
      slug,
      label,
      postsPerMonth: top?.postsPerMonth ? top.postsPerMonth * getShare(slug) : (top?.postsPerMonth ?? null),
      followerCount: top?.followerCount ?? null,
      followed: top?.followed ?? null,
    };
  });
}

function getShare(slug: string): number {
  return isSensitiveContentGenre(slug) || slug === 'swimwear' ? REVEALING_SHARE : 1;
}
