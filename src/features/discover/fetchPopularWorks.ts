import type { FetchWorks } from '@/features/photos/sources/collectionSources';
import { fetchCategoryFeedWorkCollection } from '@/features/photos/sources/feedWorkCollection';

/** The popular works of all genres, or of those that the other parameters name. */
export const fetchPopularWorks: FetchWorks = (apiClient, { offset, limit, extraParams }) =>
  fetchCategoryFeedWorkCollection({
    apiClient,
    feedType: 'popular',
    categorySlugs: [],
    useOriginalWorkIndex: true,
    offset,
    limit,
    extraParams,
  });
