import isDeepEqual from 'fast-deep-equal';
import { useEffect, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useFeatureFlag } from '@/core/featureFlags';
import { getOwn } from '@/core/keyedRecord';
import { useStore } from '@/core/store';
import { useRequestReducer } from '@/core/useRequestReducer';

import { type FetchWorks, getFetchWorksForCollection } from './collectionSources';
import { useWorkCollection } from './useWorkCollection';
import type { WorkCollectionFetchParams, WorkCollectionPage } from './workCollection';
import { addWorksToCollectionStoreState } from './workCollectionStore';

interface WorkCollectionFetcherInputs {
  readonly collectionId: string;
  /** In place of the one that the collection's id names. */
  readonly fetchWorks?: FetchWorks;
  readonly extraParams?: WorkCollectionFetchParams['extraParams'];
  readonly initialLimit?: number;
  readonly limit?: number;
  /** Fetches the first page even if the store holds it. */
  readonly revalidate?: boolean;
  /** `false` fetches nothing by itself. */
  readonly enabled?: boolean;
  readonly excludeSensitiveContent?: boolean;
}

/** One way through a collection, from the first page on. */
interface Run {
  readonly subject: Pick<
    WorkCollectionFetchParams,
    'collectionId' | 'extraParams' | 'excludeSensitiveContent'
  >;
  readonly invalidatedAt: number | null;
  offset: number;
  limit: number;
  isComplete: boolean;
  inFlight: WorkCollectionFetchParams | null;
}

/** The works of a collection for a view that also fetches them, page by page. */
export function useWorkCollectionFetcher(inputs: WorkCollectionFetcherInputs) {
  const { collectionId, revalidate = false, enabled = true, excludeSensitiveContent = false } = inputs;
  const apiClient = useApiClient();
  const store = useStore();
  const experimentalFeedsEnabled = useFeatureFlag('experimentalFeeds');
  const { focusedSlug, works, entriesBySlug, collectionTitle, stale, complete, invalidatedAt } =
    useWorkCollection(collectionId);
  const [request, actions] = useRequestReducer<true>();
  const runRef = useRef<Run | null>(null);

  const source = inputs.fetchWorks
    ? {
        fetchWorks: inputs.fetchWorks,
        defaultInitialLimit: 25,
        defaultLimit: 50,
        defaultExtraParams: undefined,
      }
    : getFetchWorksForCollection(collectionId, { experimentalFeedsEnabled });
  const extraParams = { ...source.defaultExtraParams, ...inputs.extraParams };

  const getStoredSlugs = () => {
    const stored = getOwn(store.getState().workCollectionsById, collectionId);
    return revalidate || stored?.invalidatedAt ? null : (stored?.slugs ?? null);
  };

  const startRun = () => {
    runRef.current = {
      subject: { collectionId, extraParams, excludeSensitiveContent },
      invalidatedAt,
      offset: getStoredSlugs()?.length ?? 0,
      limit: inputs.initialLimit ?? inputs.limit ?? source.defaultInitialLimit,
      isComplete: false,
      inFlight: null,
    };
  };

  const fetchMore = async () => {
    const run = runRef.current;
    if (!run || run.inFlight || run.isComplete) return;

    const params = { ...run.subject, offset: run.offset, limit: run.limit };
    run.inFlight = params;
    // After a restart another request may be in flight; an equal one is answered as well.
    const isExpected = () => isDeepEqual(runRef.current?.inFlight, params);
    actions.start();
    try {
      const page = await source.fetchWorks(apiClient, params);
      if (!isExpected()) return;
      land(runRef.current!, params, page);
      actions.success(true);
    } catch (error) {
      if (!isExpected()) return;
      runRef.current!.inFlight = null;
      actions.fail(normalizeError(error));
    }
  };

  const land = (run: Run, { offset, limit }: WorkCollectionFetchParams, page: WorkCollectionPage) => {
    run.inFlight = null;
    run.offset = offset + limit;
    run.limit = inputs.limit ?? source.defaultLimit;
    run.isComplete = isLastPage(page, offset, limit);
    store.setState((prevState) =>
      addWorksToCollectionStoreState({
        prevState,
        collectionId,
        newWorks: page.works,
        newEntries: page.entries,
        position: offset,
        complete: run.isComplete,
        reset: offset === 0,
        excludedSensitiveWorks: page.excludedSensitiveWorks,
      }),
    );
  };

  const isIdle = !request.data && !request.error && !request.loading;
  useEffect(() => {
    const run = runRef.current;
    const isSameSubject = isDeepEqual(run?.subject, { collectionId, extraParams, excludeSensitiveContent });
    const isInvalidated = invalidatedAt !== null && run?.invalidatedAt !== invalidatedAt;
    if (!run || !isSameSubject || isInvalidated) {
      startRun();
      if (run && !isIdle) {
        actions.reset(); // draws the view again, and the next page follows
        return;
      }
    }
    if (!isIdle || !enabled) return;
    if (getStoredSlugs()) actions.success(true);
    else void fetchMore();
  });

  return {
    focusedSlug,
    works,
    entriesBySlug,
    collectionTitle,
    stale,
    complete,
    error: request.error,
    loading: request.loading,
    loaded: request.data === true,
    fetchMore: () => void fetchMore(),
  };
}

function isLastPage({ works, total, complete }: WorkCollectionPage, offset: number, limit: number): boolean {
  if (typeof complete === 'boolean') return complete;
  if (typeof total === 'number') return offset + works.length >= total;
  return works.length < limit;
}
