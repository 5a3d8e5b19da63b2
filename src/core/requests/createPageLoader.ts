import { normalizeError } from '@/core/errors';
import { keepUnchanged } from '@/core/lists';

import type { RequestActions } from './useRequestReducer';

export interface PageRequest<TItem> {
  /** How many items the list holds already. */
  readonly offset: number;
  readonly limit: number;
  readonly lastItem: TItem | null;
  readonly fetchKey: string | null;
  /** The key of the last completed load. */
  readonly prevFetchKey: string | null;
}

export interface Page<TItem, TMetadata = unknown> {
  readonly data: readonly TItem[];
  readonly total?: number | null;
  readonly complete?: boolean | null;
  readonly metadata?: TMetadata | null;
}

export interface PageSet<TItem, TMetadata = unknown> {
  /** All items so far. */
  readonly data: readonly TItem[];
  readonly total: number | null;
  readonly complete: boolean | null;
  readonly metadata: TMetadata | null;
}

export interface PageLoaderOptions<TItem, TMetadata = unknown> {
  readonly fetchData: (
    request: PageRequest<TItem>,
  ) => Promise<Page<TItem, TMetadata> | readonly TItem[]> | Page<TItem, TMetadata> | readonly TItem[];
  /** Names the list and its parameters; a new key starts the list again. */
  readonly fetchKey?: string | null;
  readonly fetchLimit: number;
  /** Joins the list so far with a new page; without it the page follows the list. */
  readonly mergeData?: (pages: {
    readonly prevData: readonly TItem[] | null;
    readonly nextData: readonly TItem[];
    readonly offset: number;
  }) => readonly TItem[];
  readonly getCache?: (request: PageRequest<TItem>) => Page<TItem, TMetadata> | null | undefined;
  readonly setCache?: (request: PageRequest<TItem>, pageSet: PageSet<TItem, TMetadata>) => void;
  /** False: a cached page is the answer, and nothing is requested. */
  readonly revalidate?: boolean;
  /** The old list stays in sight while a new key loads. */
  readonly staleWhileRevalidate?: boolean;
}

interface PageLoader<TItem, TMetadata> {
  /** The loader works with what its view was last drawn with. */
  readonly setOptions: (options: PageLoaderOptions<TItem, TMetadata>) => void;
  readonly fetchMore: () => void;
  /** Ends with the newest load, whatever became of it. */
  readonly refresh: (offset?: number) => Promise<void>;
}

/** Loads a list page by page, one load at a time; a refresh makes the load before it void. */
export function createPageLoader<TItem, TMetadata>({
  initialOptions,
  actions,
  initialPageSet,
  onLoad,
  onFail,
}: {
  readonly initialOptions: PageLoaderOptions<TItem, TMetadata>;
  readonly actions: RequestActions<PageSet<TItem, TMetadata>>;
  readonly initialPageSet: PageSet<TItem, TMetadata> | null;
  /** Called as a load begins, with its key. */
  readonly onLoad: (fetchKey: string | null) => void;
  /** Called before the failure of a page shows, with the page's place. */
  readonly onFail?: (offset: number) => void;
}): PageLoader<TItem, TMetadata> {
  let latestOptions = initialOptions;
  let shown = initialPageSet;
  let shownKey = initialOptions.fetchKey ?? null;
  let currentLoad: object | null = null;
  let nextOffset = 0;
  let complete = false;
  let lastItem: TItem | null = null;
  let completedKey: string | null = null;
  let waiting: (() => void)[] = [];

  const endLoad = () => {
    currentLoad = null;
    const ended = waiting;
    waiting = [];
    for (const resolve of ended) resolve();
  };

  const show = (pageSet: PageSet<TItem, TMetadata>, fetchKey: string | null) => {
    // A list that says the same as before stays the same, so that no row is drawn again.
    const { data } = shown ?? pageSet;
    const isSame = data.length === pageSet.data.length && data.every((item, at) => item === pageSet.data[at]);
    shown = isSame ? { ...pageSet, data } : pageSet;
    shownKey = fetchKey;
    actions.success(shown);
  };

  const loadPage = async (load: object) => {
    const options = latestOptions;
    const fetchKey = options.fetchKey ?? null;
    const request = {
      offset: nextOffset,
      limit: options.fetchLimit,
      lastItem,
      fetchKey,
      prevFetchKey: completedKey,
    };
    const merge = (prevData: readonly TItem[] | null, nextData: readonly TItem[]) =>
      (options.mergeData ?? appendPage)({ prevData, nextData, offset: request.offset });

    if (!options.staleWhileRevalidate && fetchKey !== completedKey) {
      shown = null;
      actions.reset();
    }
    onLoad(fetchKey);
    actions.start();

    // What another key brought may stay in sight, but is no part of this list.
    let listBefore = shownKey === fetchKey ? shown : null;
    const cached = options.getCache?.(request);
    if (cached) {
      const cachedSet = {
        data: merge(listBefore?.data ?? null, cached.data),
        total: cached.total ?? listBefore?.total ?? null,
        complete: cached.complete ?? listBefore?.complete ?? null,
        metadata: cached.metadata ?? listBefore?.metadata ?? null,
      };
      show(cachedSet, fetchKey);
      actions.start();
      // Further down, the cached copy of a page makes room for the page itself.
      if (request.offset === 0) listBefore = cachedSet;
    }

    const answer = cached && options.revalidate === false ? cached : await options.fetchData(request);
    if (load !== currentLoad) return;

    const page: Page<TItem, TMetadata> = 'data' in answer ? answer : { data: answer };
    complete = isLastPage(page, request);
    lastItem = page.data.at(-1) ?? null;
    completedKey = fetchKey;

    const pageSet = {
      data: merge(listBefore?.data ?? null, keepUnchanged(shown?.data ?? [], page.data)),
      total: page.total ?? null,
      complete,
      metadata: page.metadata ?? null,
    };
    nextOffset = pageSet.data.length;
    show(pageSet, fetchKey);
    endLoad();
    if (options.setCache) setTimeout(options.setCache, 0, request, pageSet);
  };

  const fetchMore = () => {
    if (currentLoad || complete) return;
    const load = {};
    currentLoad = load;
    loadPage(load).catch((error: unknown) => {
      if (load !== currentLoad) return;
      onFail?.(nextOffset);
      actions.fail(normalizeError(error));
      endLoad();
    });
  };

  return {
    setOptions(options) {
      latestOptions = options;
    },
    fetchMore,
    refresh(offset) {
      nextOffset = typeof offset === 'number' ? offset : 0; // buttons hand over their press event
      currentLoad = null;
      complete = false;
      const ended = new Promise<void>((resolve) => waiting.push(resolve));
      fetchMore();
      return ended;
    },
  };
}

function appendPage<TItem>({
  prevData,
  nextData,
  offset,
}: {
  readonly prevData: readonly TItem[] | null;
  readonly nextData: readonly TItem[];
  readonly offset: number;
}): readonly TItem[] {
  return offset === 0 ? nextData : [...(prevData ?? []), ...nextData];
}

/** Whether a page ends its list. `count` is how many items the service sent, where some of them were left out since. */
export function isLastPage(
  { data, total, complete, count = data.length }: Page<unknown> & { readonly count?: number },
  { offset, limit }: Pick<PageRequest<unknown>, 'offset' | 'limit'>,
): boolean {
  return complete ?? (typeof total === 'number' ? offset + count >= total : count < limit);
}
