import { useApiClient } from '@/core/AppContext';
import { fetchSavedCategories } from '@/domain/calls/callApi';
import { callRecords, SAVED_CALLS } from '@/domain/calls/submissionCategoryStore';
import { useStoredList } from '@/ui/lists/useStoredList';

interface SavedCallsOptions {
  /** The member who saved them. */
  readonly slug: string;
  readonly refreshKey: string | null;
}

/** The calls that the member saved, page by page. */
export function useSavedCallsForWorkFetcher({ slug, refreshKey }: SavedCallsOptions) {
  const apiClient = useApiClient();
  return useStoredList(callRecords, {
    name: SAVED_CALLS,
    owner: slug,
    refreshKey,
    refreshOnRefocus: true,
    staleWhileRevalidate: true,
    async fetchPage(page) {
      const saved = await fetchSavedCategories(apiClient, page);
      return { data: saved.map(({ category }) => ({ ...category, saved: true })) };
    },
  });
}
