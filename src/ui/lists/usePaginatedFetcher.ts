import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { createPageLoader, type PageLoaderOptions, type PageSet } from '@/core/requests/createPageLoader';
import { useRequestReducer, type RequestState } from '@/core/requests/useRequestReducer';
import { type About, useReading, useReread } from '@/core/requests/useReread';
import { useIsFocused } from '@/navigation/focus';

export interface PaginatedFetcherOptions<TItem, TMetadata = unknown> extends PageLoaderOptions<
  TItem,
  TMetadata
> {
  /** The list reloads when its screen comes back to the front. */
  readonly refreshOnRefocus?: boolean;
  /** The things that the list tells of: after a change of them it loads again. */
  readonly about?: About;
  /** Only `refresh` and `fetchMore` load. */
  readonly manualRefresh?: boolean;
}

export interface PaginatedFetcherResult<TItem, TMetadata = unknown> {
  readonly req: RequestState<readonly TItem[]>;
  readonly total: number | null;
  readonly complete: boolean;
  readonly metadata: TMetadata | null;
  /** The error is that of a later page: from its start on, the list is as it should be. */
  readonly isErrorFurtherOn: boolean;
  readonly fetchMore: () => void;
  /** Ends with the newest load, whatever became of it. */
  readonly refresh: (offset?: number) => Promise<void>;
}

/** A list that loads page by page, and starts again for a new key. */
export function usePaginatedFetcher<TItem, TMetadata = unknown>(
  options: PaginatedFetcherOptions<TItem, TMetadata>,
): PaginatedFetcherResult<TItem, TMetadata> {
  const { manualRefresh = false, refreshOnRefocus = false, staleWhileRevalidate = false } = options;
  const fetchKey = options.fetchKey ?? null;
  const isFocused = useIsFocused();

  const reading = useReading();

  const [initialPageSet] = useState(() => getInitialPageSet(options));
  const [req, actions] = useRequestReducer<PageSet<TItem, TMetadata>>(initialPageSet);
  /** The key that the request state speaks of; undefined before the first load. */
  const [loadedKey, setLoadedKey] = useState(initialPageSet ? fetchKey : undefined);
  const [failedOffset, setFailedOffset] = useState(0);
  const [loader] = useState(() =>
    createPageLoader<TItem, TMetadata>({
      initialOptions: options,
      actions,
      initialPageSet,
      onLoad(key) {
        reading.begin();
        setLoadedKey(key);
      },
      onFail: setFailedOffset,
    }),
  );

  useLayoutEffect(() => loader.setOptions(options), [loader, options]);

  const lastRenderRef = useRef<{ fetchKey: string | null; isFocused: boolean } | null>(null);
  const isWaitingRef = useRef(!initialPageSet);
  useEffect(() => {
    const last = lastRenderRef.current;
    lastRenderRef.current = { fetchKey, isFocused };
    if (manualRefresh) return;

    const isNewList = isWaitingRef.current || last?.fetchKey !== fetchKey;
    isWaitingRef.current = false;
    if (isNewList || (refreshOnRefocus && isFocused && !last?.isFocused)) void loader.refresh();
  }, [fetchKey, isFocused, loader, manualRefresh, refreshOnRefocus]);

  useReread(manualRefresh ? null : options.about, reading, () => void loader.refresh());

  // Between the arrival of a new key and its first load, the state still speaks of the old list.
  const isOutdated = loadedKey !== fetchKey;
  const pageSet = isOutdated && !staleWhileRevalidate ? null : req.data;
  return {
    req: {
      data: pageSet?.data ?? null,
      loading: req.loading || (isOutdated && !manualRefresh),
      error: isOutdated ? null : req.error,
    },
    total: pageSet?.total ?? null,
    complete: pageSet?.complete ?? false,
    metadata: pageSet?.metadata ?? null,
    isErrorFurtherOn: req.error !== null && failedOffset > 0,
    fetchMore: loader.fetchMore,
    refresh: loader.refresh,
  };
}

function getInitialPageSet<TItem, TMetadata>(
  options: PaginatedFetcherOptions<TItem, TMetadata>,
): PageSet<TItem, TMetadata> | null {
  const cached = options.getCache?.({
    offset: 0,
    limit: options.fetchLimit,
    lastItem: null,
    fetchKey: options.fetchKey ?? null,
    prevFetchKey: null,
  });
  return cached ? { total: null, complete: null, metadata: null, ...cached } : null;
}
