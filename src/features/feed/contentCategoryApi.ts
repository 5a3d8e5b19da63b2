import type { ApiClient, ApiQuery } from '@/core/ApiClient';

import type { ContentCategoryContentCountsDetail } from './contentCategoryCounts';

/** The genres that a profile follows: `forProfileSlug` in the query names it. */
export function fetchFollowedContentCategories(
  apiClient: ApiClient,
  query: ApiQuery,
): Promise<ContentCategoryContentCountsDetail[]> {
  return apiClient.getRequiredRecords(
    '/v2/content-categories/following',
    'contentCategoryContentCountsDetail',
    query,
  );
}
