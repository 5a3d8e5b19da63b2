import { isSensitiveContentRestrictedPlatform } from '@/core/settings/thisPlatform';
import { isSensitiveContentGenre } from '@/core/vocabulary/genres';
import type { ContentCategoryWithTrendCount } from '@/domain/works/contentCategoryCounts';
import { useContentCategoriesFollowed } from '@/features/photos/genres/useContentCategoriesFollowed';
import { useTopApprovedGenresFetcher } from '@/features/photos/genres/useTopApprovedGenresFetcher';
import { leavesOutSensitive } from '@/features/safety/sensitive-content/leavesOutSensitive';

/** The genres that the member follows, the busiest first; null while they load. Nobody is held up when they can't be had. */
export function useTopFollowedContentCategories(): readonly ContentCategoryWithTrendCount[] | null {
  const { req } = useTopApprovedGenresFetcher();
  const { followedSet } = useContentCategoriesFollowed(req.data);
  if (req.data) return req.data.filter(({ slug }) => followedSet[slug]);
  return req.error ? [] : null;
}

/** Only who follows a genre of that kind may want to see it, and never on a phone. */
export function shouldExcludeSensitiveContent({
  followedContentCategories,
}: {
  readonly followedContentCategories: readonly { readonly slug: string }[] | null;
}): boolean {
  const followsSensitive = followedContentCategories?.some(({ slug }) => isSensitiveContentGenre(slug));
  return leavesOutSensitive({ areWanted: followsSensitive && !isSensitiveContentRestrictedPlatform() });
}
