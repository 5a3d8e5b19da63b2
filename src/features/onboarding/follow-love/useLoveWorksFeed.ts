import { useForYouFeedCollection } from '@/features/discover/useForYouFeedCollection';

import { shouldExcludeSensitiveContent } from './useFollowedGenres';

interface LoveWorksFeedInputs {
  readonly viewerSlug: string;
  readonly followedGenres: readonly { readonly slug: string }[] | null;
  readonly refreshKey: number;
  readonly enabled: boolean;
}

/** The photos that a new member may love. The step before loads them already. */
export function useLoveWorksFeed({ viewerSlug, followedGenres, refreshKey, enabled }: LoveWorksFeedInputs) {
  return useForYouFeedCollection({
    collectionId: 'onboarding/love-works',
    decayDays: 30,
    viewerSlug,
    contentCategoryFollowCount: followedGenres?.length ?? 0,
    excludeSensitiveContent: shouldExcludeSensitiveContent({ followedContentCategories: followedGenres }),
    refreshKey,
    enabled,
  });
}
