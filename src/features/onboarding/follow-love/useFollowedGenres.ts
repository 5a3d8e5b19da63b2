import type { ContentCategoryWithTrendCount } from '@/features/feed/contentCategoryCounts';
import { useContentCategoriesFollowed } from '@/features/feed/genres/useContentCategoriesFollowed';
import { useTopApprovedGenresFetcher } from '@/features/feed/genres/useTopApprovedGenresFetcher';

/** The genres that the member follows, the busiest first; null while they load. Nobody is held up when they can't be had. */
export function useTopFollowedContentCategories(): readonly ContentCategoryWithTrendCount[] | null {
  const { req } = useTopApprovedGenresFetcher();
  const { followedSet } = useContentCategoriesFollowed(req.data);
  if (req.data) return req.data.filter(({ slug }) => followedSet[slug]);
  return req.error ? [] : null;
}
