import { FOR_YOU_PSEUDO_CATEGORY_SLUG } from '@/core/vocabulary/genres';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { parseWorkFeedParams } from '@/features/photos/workFeedParams';

import { fetchPopularWorks } from './fetchPopularWorks';

interface ForYouFeedInputs {
  readonly collectionId: string;
  readonly decayDays: number;
  readonly viewerSlug: string | null;
  /** Who follows no genres gets the works of all. */
  readonly contentCategoryFollowCount: number;
  readonly excludeSensitiveContent: boolean;
  readonly refreshKey: number;
  /** `false` holds the first page back. */
  readonly enabled?: boolean;
}

/** The popular works of the genres that the viewer follows, fetched anew for each view that shows them. */
export function useForYouFeedCollection(inputs: ForYouFeedInputs) {
  const { collectionId, decayDays, viewerSlug, contentCategoryFollowCount, refreshKey, enabled } = inputs;
  const { excludeSensitiveContent } = inputs;
  const ranking = parseWorkFeedParams({
    values: { decayDays, excludeSensitiveContent },
    viewerSlug,
    refreshedAt: refreshKey,
  });
  const genres = contentCategoryFollowCount > 0 ? [FOR_YOU_PSEUDO_CATEGORY_SLUG] : [];
  const fetcher = useWorkCollectionFetcher({
    collectionId,
    fetchWorks: fetchPopularWorks,
    extraParams: { ...ranking, contentCategorySlugs: genres },
    revalidate: true,
    enabled,
  });
  return { ...fetcher, collectionId };
}
