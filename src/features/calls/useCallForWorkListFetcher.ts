import type { ApiQuery } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import type { RefreshKey } from '@/core/store/storedLists';
import { isCategoryClosed } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { callRecords } from '@/domain/calls/submissionCategoryStore';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { useStoredList } from '@/ui/lists/useStoredList';
import { useReturn } from '@/ui/loading/useReturn';

export interface CallForWorkListOptions {
  /** `false` asks only when `refresh` is called. */
  readonly enabled?: boolean;
  /** Names the list in the store. */
  readonly collectionId: string;
  /** The publisher whose calls they are; null for those of many. */
  readonly owner: string | null;
  readonly path: string;
  readonly params?: ApiQuery | null;
  readonly filters?: GetPublishedFilters | null;
  readonly refreshKey?: RefreshKey;
}

/** A list of calls that the service gives in one piece. */
export function useCallForWorkListFetcher(options: CallForWorkListOptions) {
  const { enabled = true, collectionId, owner, path, params, filters, refreshKey } = options;
  const apiClient = useApiClient();
  const query = { ...params, ...(filters && getFilterQuery(filters)) };
  const isByDeadline = filters?.sort === 'closeDate';

  const list = useStoredList(callRecords, {
    name: collectionId,
    owner,
    query: { ...query, refreshKey: undefined },
    refreshKey,
    manualRefresh: !enabled,
    ...(isByDeadline && { revalidate: true }), // it is out of date without a new key
    async fetchPage() {
      const data = await apiClient.getRequiredRecords<SubmissionCategory>(path, 'submissionCategory', query);
      return { data, complete: true };
    },
  });

  // Those that close soon have closed by the time that the member is back.
  useReturn(() => {
    const { data, loading } = list.req;
    if (isByDeadline && !loading && data?.some(isCategoryClosed)) void list.refresh();
  });
  return list;
}

/** The service has its own names for two of the filters. */
function getFilterQuery({ sort: sortType, proOnly: proPlusOnly, ...filters }: GetPublishedFilters): ApiQuery {
  const entries = Object.entries({ ...filters, sortType, proPlusOnly });
  return Object.fromEntries(entries.filter(([, value]) => value !== null));
}
