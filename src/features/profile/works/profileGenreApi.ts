import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { ContentCategoryContentCountsDetail } from '@/domain/works/contentCategoryCounts';

interface ProfileGenresParams {
  readonly slug: string;
  readonly limit: number;
  readonly approvedOnly: boolean;
  /** Counts a work for its main genre alone. */
  readonly primaryOnly: boolean;
}

const RECORD_TYPE = 'contentCategoryContentCountsDetail';

/** The genres of most of a profile's works. */
export function fetchTopContentCategoriesForProfile(
  apiClient: ApiClient,
  { slug, limit, ...query }: ProfileGenresParams & { readonly isPrivate: boolean },
): Promise<ContentCategoryContentCountsDetail[]> {
  const path = apiPath`/v2/profiles/${slug}/works/content-categories/top`;
  return apiClient.getRequiredRecords(path, RECORD_TYPE, { maxCategories: limit, ...query });
}

/** The genres of a profile's latest works. */
export function fetchRecentContentCategoriesForProfile(
  apiClient: ApiClient,
  { slug, limit, ...query }: ProfileGenresParams,
): Promise<ContentCategoryContentCountsDetail[]> {
  const path = apiPath`/v2/profiles/${slug}/works/content-categories/recent`;
  return apiClient.getRequiredRecords(path, RECORD_TYPE, { maxCategories: limit, ...query });
}
