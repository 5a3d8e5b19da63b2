import type { ApiQuery } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

import type { SubmissionCategory, SubmissionCategoryCollection } from './submissionCategory';
import { type CallForWorkList, useStoredCallList } from './useStoredCallList';

const DEFAULT_LIMIT = 20;

export interface CallForWorkListOptions {
  /** `false` asks only when `refresh` is called. */
  readonly enabled?: boolean;
  /** Names the list in the store. */
  readonly collectionId: string;
  readonly path: string;
  readonly params?: ApiQuery | null;
  readonly filters?: GetPublishedFilters | null;
  readonly refreshKey?: SubmissionCategoryCollection['refreshKey'];
}

/** A list of calls that the service gives in one piece. */
export function useCallForWorkListFetcher(options: CallForWorkListOptions): CallForWorkList {
  const { enabled = true, collectionId, path, params, filters, refreshKey = null } = options;
  const apiClient = useApiClient();
  const query = { ...params, ...(filters && getFilterQuery(filters)) };

  return useStoredCallList({
    collectionId,
    fetchKey: [collectionId, refreshKey, JSON.stringify(query)].join('/'),
    fetchLimit: Number(params?.limit) || DEFAULT_LIMIT,
    fetchCalls: async ({ offset }) =>
      offset > 0 ? [] : apiClient.getRequiredRecords<SubmissionCategory>(path, 'submissionCategory', query),
    manualRefresh: !enabled,
    refreshKey,
  });
}

/** The service has its own names for two of the filters. */
function getFilterQuery({ sort: sortType, proOnly: proPlusOnly, ...filters }: GetPublishedFilters): ApiQuery {
  const entries = Object.entries({ ...filters, sortType, proPlusOnly });
  return Object.fromEntries(entries.filter(([, value]) => value !== null));
}
