import type { ApiClient } from '@/core/api/ApiClient';
import { type FetcherResult, useFetcher } from '@/core/requests/useFetcher';

import {
  fetchTopUnclaimedTeam,
  type TopUnclaimedTeamParams,
  type UnclaimedTeam,
} from './fetchTopUnclaimedTeam';

interface TeamFetcherParams extends Omit<TopUnclaimedTeamParams, 'forProfileSlug'> {
  readonly forProfileSlug: string | null;
}

/** The team to invite; `true` when there is nobody to ask, or no invite to send. */
export function useTopUnclaimedTeamFetcher({
  forProfileSlug,
  ...params
}: TeamFetcherParams): Pick<FetcherResult<UnclaimedTeam | true>, 'req' | 'refresh'> {
  return useFetcher(
    fetchTeamToInvite,
    { ...params, forProfileSlug: forProfileSlug ?? '' },
    { enabled: Boolean(forProfileSlug) },
  );
}

async function fetchTeamToInvite(
  apiClient: ApiClient,
  params: TopUnclaimedTeamParams,
): Promise<UnclaimedTeam | true> {
  const team = await fetchTopUnclaimedTeam(apiClient, params);
  return team?.teamInvite ? team : true;
}
