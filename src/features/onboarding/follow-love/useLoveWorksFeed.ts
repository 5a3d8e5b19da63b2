import { useState } from 'react';

import { useForYouFeedCollection } from '@/features/discover/useForYouFeedCollection';

import { shouldExcludeSensitiveContent } from './useFollowedGenres';

interface LoveWorksFeedInputs {
  readonly viewerSlug: string;
  readonly followedGenres: readonly { readonly slug: string }[] | null;
  readonly refreshKey: number;
  readonly enabled: boolean;
}

/**
 * The photos that a new member may love. The step before loads them already. Where the genres that they follow have
 * none to show, such as those that a phone hides, there are the photos of all genres.
 */
export function useLoveWorksFeed({ viewerSlug, followedGenres, refreshKey, enabled }: LoveWorksFeedInputs) {
  const [areGenresEmpty, setAreGenresEmpty] = useState(false);
  const genreCount = areGenresEmpty ? 0 : (followedGenres?.length ?? 0);
  const feed = useForYouFeedCollection({
    collectionId: 'onboarding/love-works',
    decayDays: 30,
    viewerSlug,
    contentCategoryFollowCount: genreCount,
    excludeSensitiveContent: shouldExcludeSensitiveContent({ followedContentCategories: followedGenres }),
    refreshKey,
    enabled,
  });

  const isLoading = feed.loading || !(feed.loaded || feed.error);
  const isEmpty = feed.works?.length === 0;
  if (enabled && isEmpty && !isLoading && !feed.error && genreCount > 0) setAreGenresEmpty(true);
  return isEmpty && isLoading ? { ...feed, works: null } : feed;
}
