import { useApiClient } from '@/core/AppContext';

import { fetchSavedCategories } from '../callApi';
import { getSavedCallsId } from '../callCollectionStore';
import { type CallForWorkList, useStoredCallList } from '../useStoredCallList';

interface SavedCallsOptions {
  /** The member who saved them. */
  readonly slug: string;
  readonly refreshKey: string | null;
}

/** The calls that the member saved, page by page. */
export function useSavedCallsForWorkFetcher({ slug, refreshKey }: SavedCallsOptions): CallForWorkList {
  const apiClient = useApiClient();
  const collectionId = getSavedCallsId(slug);

  return useStoredCallList({
    collectionId,
    fetchKey: `${collectionId}/${refreshKey ?? ''}`,
    fetchLimit: 20,
    async fetchCalls({ offset, limit }) {
      const saved = await fetchSavedCategories(apiClient, { offset, limit });
      return saved.map(({ category }) => ({ ...category, saved: true }));
    },
    refreshKey,
    refreshOnRefocus: true,
    staleWhileRevalidate: true,
  });
}
