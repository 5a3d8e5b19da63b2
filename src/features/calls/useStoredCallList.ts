import { useStore } from '@/core/store/store';
import {
  type PaginatedFetcherOptions,
  type PaginatedFetcherResult,
  usePaginatedFetcher,
} from '@/ui/lists/usePaginatedFetcher';

import {
  addCallsToCollectionStoreState,
  getCollectionCallsFromStoreState,
  getOlderCallsFromStoreState,
  keepStoredCalls,
} from './callCollectionStore';
import type { SubmissionCategory, SubmissionCategoryCollection } from './submissionCategory';

export type CallForWorkList = PaginatedFetcherResult<SubmissionCategory>;

interface StoredCallListOptions extends Omit<
  PaginatedFetcherOptions<SubmissionCategory>,
  'fetchData' | 'getCache' | 'getOlder' | 'setCache' | 'revalidate'
> {
  /** Names the list in the store. */
  readonly collectionId: string;
  /** Once a list is stored for a text, it is not asked for again until the text changes. */
  readonly refreshKey: SubmissionCategoryCollection['refreshKey'];
  readonly fetchCalls: (page: {
    readonly offset: number;
    readonly limit: number;
  }) => Promise<SubmissionCategory[]>;
}

/** A list of calls that stays in the store for the next view of it. */
export function useStoredCallList(options: StoredCallListOptions): CallForWorkList {
  const { collectionId, refreshKey, fetchCalls, ...listOptions } = options;
  const store = useStore();

  return usePaginatedFetcher<SubmissionCategory>({
    ...listOptions,
    revalidate: typeof refreshKey !== 'string',
    async fetchData(page) {
      return keepStoredCalls(store.getState(), await fetchCalls(page));
    },
    getCache({ offset }) {
      const calls = getCollectionCallsFromStoreState(store.getState(), collectionId, refreshKey);
      return calls && (offset === 0 || calls.length > offset) ? { data: calls.slice(offset) } : null;
    },
    getOlder: () => getOlderCallsFromStoreState(store.getState(), collectionId, refreshKey),
    setCache(_page, { data: newCalls }) {
      const list = { collectionId, newCalls, position: 0, refreshKey, reset: true };
      store.setState((prevState) => addCallsToCollectionStoreState({ prevState, ...list }));
    },
  });
}
