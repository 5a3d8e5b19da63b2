import { useFetcher } from '@/core/requests/useFetcher';

import { fetchSponsoredListingsForCallForWork } from './sponsoredListingApi';

export function useCallForWorkSponsoredListingsFetcher(
  callForWorkId: number,
  options: { readonly includeExpired: boolean },
) {
  return useFetcher(fetchSponsoredListingsForCallForWork, { callForWorkId, ...options });
}
