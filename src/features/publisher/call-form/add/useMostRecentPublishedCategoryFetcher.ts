import { useFetcher } from '@/core/requests/useFetcher';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { fetchMostRecentPublishedCategory } from '../../publisherCallApi';

/** The call that an organisation published last, from which the next one takes over what it can. */
export function useMostRecentPublishedCategoryFetcher(orgId: number) {
  const { req, refresh } = useFetcher(fetchLast, { orgId });
  return { category: req.data?.category ?? null, req, error: req.error, loading: req.loading, refresh };
}

/** No call is an answer too. */
async function fetchLast(
  ...request: Parameters<typeof fetchMostRecentPublishedCategory>
): Promise<{ readonly category: SubmissionCategory | null }> {
  return { category: await fetchMostRecentPublishedCategory(...request) };
}
