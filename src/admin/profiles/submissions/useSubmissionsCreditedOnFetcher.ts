import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLatestRef } from '@/core/useLatestRef';
import type { ProfileSlug } from '@/domain/profile/profile';
import { type ListedSubmission, toListedSubmission } from '@/features/submissions/list/listedSubmission';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { fetchSubmissionsCreditedOnCount } from '../info/adminModeProfileApi';
import { fetchSubmissionsCreditedOn } from './submissionsCreditedOnApi';

const PAGE_SIZE = 20;

/** The submissions that credit a profile, page by page. */
export function useSubmissionsCreditedOnFetcher({ slug }: ProfileSlug) {
  const apiClient = useApiClient();
  const totalRef = useLatestRef(useFetcher(fetchSubmissionsCreditedOnCount, { slug }).req.data);
  return usePaginatedFetcher<ListedSubmission>({
    fetchKey: slug,
    fetchLimit: PAGE_SIZE,
    staleWhileRevalidate: true,
    refreshOnRefocus: true,
    async fetchData({ offset, limit, lastItem }) {
      const beforeId = offset > 0 ? lastItem?.id : undefined;
      const page = await fetchSubmissionsCreditedOn(apiClient, { slug, beforeId, limit });
      // Without the total, only a short page tells the end.
      return { data: page.map(toListedSubmission), total: totalRef.current };
    },
  });
}
