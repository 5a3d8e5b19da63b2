import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { useCatchUp } from '@/ui/loading/useCatchUp';

import { useShuffled } from '../list/useShuffled';
import { useCallForWorkListFetcher } from '../useCallForWorkListFetcher';

interface SponsoredCallsOptions {
  readonly enabled?: boolean;
  readonly refreshKey?: string | null;
}

/** The request for the calls that publishers pay to have seen. */
export function useSponsoredCallsFetcher({ enabled, refreshKey }: SponsoredCallsOptions) {
  const list = useCallForWorkListFetcher({
    enabled,
    collectionId: 'get-published/sponsored',
    owner: null,
    path: '/v2/submission-categories/sponsored',
    refreshKey,
  });
  // Advertisements that don't come leave their place empty: nobody is asked to try again.
  useCatchUp(() => void list.refresh(), list.req.error !== null);
  return list;
}

/** The calls that publishers pay to have seen, in random order; null until they are there. */
export function useSponsoredCallsForWork(
  options: SponsoredCallsOptions,
): readonly SubmissionCategory[] | null {
  return useShuffled(useSponsoredCallsFetcher(options).req.data);
}
