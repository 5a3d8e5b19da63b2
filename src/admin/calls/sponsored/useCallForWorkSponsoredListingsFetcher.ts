import { useFetcher } from '@/core/requests/useFetcher';

import { fetchSponsoredListingsForCallForWork } from './sponsoredListingApi';

export function useCallForWorkSponsoredListingsFetcher(
  callForWorkId: number,
  { includeExpired }: { readonly includeExpired: boolean },
) {
  const { req, refresh } = useFetcher(fetchSponsoredListingsForCallForWork, {
    callForWorkId,
    includeExpired,
  });
  return { req, refresh };
}
