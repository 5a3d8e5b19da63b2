import { useRef, useState } from 'react';

import { keepUnchanged } from '@/core/lists';
import type { RequestState } from '@/core/requests/useRequestReducer';
import { shallowEqual } from '@/core/store/store';
import { useIsFocused } from '@/navigation/focus';

import { isLastPage, type LoadingOptions, type Page, usePageLoader } from './usePageLoader';

export interface PageRequest<TItem> {
  /** How many items the list holds already. */
  readonly offset: number;
  readonly limit: number;
  /** The last one of the page that came furthest. */
  readonly lastItem: TItem | null;
  readonly fetchKey: string | null;
  /** The key of the last completed load. */
  readonly prevFetchKey: string | null;
}

export interface PaginatedFetcherOptions<TItem, TMetadata = unknown> extends LoadingOptions {
  readonly fetchData: (request: PageRequest<TItem>) => Promise<Page<TItem, TMetadata> | readonly TItem[]>;
  /** Names the list and its parameters; a new key starts the list again. */
  readonly fetchKey?: string | null;
  readonly fetchLimit: number;
  /** Joins the list so far with a new page; without it the page follows the list. */
  readonly mergeData?: (pages: PagesToMerge<TItem>) => readonly TItem[];
  /** The old list stays in sight while a new key loads. */
  readonly staleWhileRevalidate?: boolean;
}

interface PagesToMerge<TItem> {
  readonly prevData: readonly TItem[] | null;
  readonly nextData: readonly TItem[];
  readonly offset: number;
}

export interface PaginatedFetcherResult<TItem, TMetadata = unknown> {
  readonly req: RequestState<readonly TItem[]>;
  readonly total: number | null;
  readonly complete: boolean;
  readonly metadata: TMetadata | null;
  /** The error is that of a later page: from its start on, the list is as it should be. */
  readonly isErrorFurtherOn: boolean;
  /** What loads is there already: the next page may be asked for meanwhile. */
  readonly isReadAgain?: boolean;
  readonly fetchMore: () => void;
  /** Ends with the newest load, whatever became of it. */
  readonly refresh: (offset?: number) => Promise<void>;
}

interface ViewList<TItem, TMetadata> extends Required<Page<TItem, TMetadata>> {
  readonly complete: boolean;
  readonly fetchKey: string | null;
  readonly lastItem: TItem | null;
}

/** A list that its view keeps. It loads page by page, and starts again for a new key. */
export function usePaginatedFetcher<TItem, TMetadata = unknown>(
  options: PaginatedFetcherOptions<TItem, TMetadata>,
): PaginatedFetcherResult<TItem, TMetadata> {
  const { fetchData, fetchKey = null, fetchLimit: limit, mergeData = appendPage } = options;
  const [list, setList] = useState<ViewList<TItem, TMetadata> | null>(null);
  const latestRef = useRef(list); // pages may follow each other before the view is drawn
  const getOwn = () => (latestRef.current?.fetchKey === fetchKey ? latestRef.current : null);

  const { loading, isReadAgain, error, failedAt, fetchMore, refresh } = usePageLoader({
    ...options,
    subject: fetchKey ?? '',
    isInFront: useIsFocused() || !options.refreshOnRefocus,
    isToRevalidate: () => true,
    isEnough: () => list?.fetchKey === fetchKey,
    getNext(failed) {
      const own = getOwn();
      return failed?.failedAt ?? (own?.complete ? null : (own?.data.length ?? 0));
    },
    async loadPage(from) {
      const lastItem = getOwn()?.lastItem ?? null;
      const prevFetchKey = latestRef.current?.fetchKey ?? null;
      const request = { offset: from, limit, lastItem, fetchKey, prevFetchKey };
      const answer = await fetchData(request);
      const page: Page<TItem, TMetadata> = 'data' in answer ? answer : { data: answer };

      return () => {
        const own = getOwn();
        const shown = latestRef.current?.data ?? [];
        const nextData = keepUnchanged(shown, page.data);
        const data = mergeData({ prevData: own?.data ?? null, nextData, offset: from });
        const last = nextData.at(-1);
        // Where a refresh keeps what stood further down, the list goes on from there. Only if all of the page is new, some
        // may be missing in between.
        const isReachedFurther =
          from === 0 && last !== data.at(-1) && own?.data.some((item) => item === last);
        latestRef.current = {
          // A list that says the same as before stays the same, so that no row is drawn again.
          data: shallowEqual(shown, data) ? shown : data,
          total: page.total ?? null,
          complete: isLastPage(page, request),
          metadata: page.metadata ?? null,
          fetchKey,
          lastItem: (isReachedFurther ? null : last) ?? own?.lastItem ?? null,
        };
        setList(latestRef.current);
      };
    },
  });

  const shown = options.staleWhileRevalidate || list?.fetchKey === fetchKey ? list : null;
  const isFirstTry = loading && list?.fetchKey !== fetchKey; // whoever tries again sees that something happens
  return {
    req: { data: shown?.data ?? null, loading, error: isFirstTry ? null : error },
    total: shown?.total ?? null,
    complete: shown?.complete ?? false,
    metadata: shown?.metadata ?? null,
    isErrorFurtherOn: error !== null && failedAt > 0,
    isReadAgain,
    fetchMore,
    refresh,
  };
}

function appendPage<TItem>({ prevData, nextData, offset }: PagesToMerge<TItem>): readonly TItem[] {
  return offset === 0 ? nextData : [...(prevData ?? []), ...nextData];
}
