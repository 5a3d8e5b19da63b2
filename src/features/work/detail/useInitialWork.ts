import { isUnanswered } from '@/core/api/ApiError';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { fetchWork } from '@/domain/works/workApi';
import { addWorkToStoreState } from '@/domain/works/workStore';
import { useCatchUp } from '@/ui/loading/useCatchUp';

/** The work that the screen was opened with: the stored one, or else the service's. */
export function useInitialWork(initialSlug: string, includeLocked: boolean) {
  const { data, error, refresh } = useStoredFetcher({
    subject: initialSlug,
    revalidate: false,
    read: ({ worksBySlug }, slug) => getOwn(worksBySlug, slug),
    async load(apiClient, slug) {
      const work = await fetchWork(apiClient, { slug, includeLocked });
      return (state) => addWorkToStoreState(state, work);
    },
  });
  useCatchUp(() => void refresh(), isUnanswered(error));
  return { work: data, error };
}
