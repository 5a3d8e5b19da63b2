import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { PublisherSubmissionStats } from '../publisherSubmissionStats';
import { getPublisherSubmissionStats, type PublisherStatsParams } from './publisherStatsApi';

/** How a publisher deals with submissions; what the store remembers shows at once, and is enough unless told otherwise. */
export function usePublisherSubmissionStatsFetcher(
  { orgSlug, categoryId }: PublisherStatsParams,
  { revalidate = false }: { readonly revalidate?: boolean },
) {
  const session = useSession();
  const forProfileSlug = getViewerProfile(session)?.slug;
  const params = { orgSlug, ...(categoryId !== undefined && { categoryId }) };

  const { data, ...request } = useStoredFetcher({
    subject: JSON.stringify(params),
    revalidate,
    read: (state) => getStatsFromStoreState(state, params),
    async load(apiClient) {
      const stats = await getPublisherSubmissionStats(apiClient, { ...params, forProfileSlug });
      return (state) => addStatsToStoreState(state, params, stats);
    },
  });
  return { stats: data, ...request };
}

type StatsState = Pick<StoreState, 'publisherStatsByParams'>;

export function getStatsFromStoreState(
  state: StatsState,
  params: PublisherStatsParams,
): PublisherSubmissionStats | null {
  return getOwn(state.publisherStatsByParams, getKey(params)) ?? null;
}

export function addStatsToStoreState(
  state: StatsState,
  params: PublisherStatsParams,
  stats: PublisherSubmissionStats,
): StatsState {
  const publisherStatsByParams = copyKeyedRecord(state.publisherStatsByParams);
  publisherStatsByParams[getKey(params)] = stats;
  return { publisherStatsByParams };
}

const getKey = ({ orgSlug, categoryId }: PublisherStatsParams) => JSON.stringify({ orgSlug, categoryId });
