import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { StoreState } from '@/core/store/storeState';

import type { PublisherSubmissionStats } from '../publisherSubmissionStats';
import type { PublisherStatsParams } from './publisherStatsApi';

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
