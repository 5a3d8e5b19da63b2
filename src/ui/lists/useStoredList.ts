import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isGoneError } from '@/core/errors';
import { getLastChange, takeMoment } from '@/core/requests/changes';
import { isLastPage, type Page } from '@/core/requests/createPageLoader';
import { type About, getThings, useReading, useReread } from '@/core/requests/useReread';
import { useStoreRequests } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { shallowEqual, useStore, useStoreStateSelector } from '@/core/store/store';
import {
  addPageToList,
  getListId,
  getListWithItems,
  invalidateLists,
  type ListedRecords,
  type ListIdentity,
  type ListWithItems,
  type RefreshKey,
} from '@/core/store/storedLists';
import type { StoreState } from '@/core/store/storeState';
import { useIsFocused } from '@/navigation/focus';
import { useCatchUp } from '@/ui/theme/useCatchUp';

import type { PaginatedFetcherResult } from './usePaginatedFetcher';

export interface StoredListOptions<TItem, TMetadata = unknown> extends ListIdentity {
  /** A new one loads the list afresh. What the store has for a text is not asked for again. */
  readonly refreshKey?: RefreshKey;
  /** Loads a page; `offset` is how many items the list holds already. */
  readonly fetchPage: (page: {
    readonly offset: number;
    readonly limit: number;
  }) => Promise<Page<TItem, TMetadata>>;
  readonly fetchLimit?: number;
  /** Whether to ask for what the store has: decides in place of the refresh key, also without a value. */
  readonly revalidate?: boolean;
  /** While another query or refresh loads, the owner's last list stays in sight. */
  readonly staleWhileRevalidate?: boolean;
  /** What an earlier refresh left stands in from the start, not only for one that fails. */
  readonly startsWithOlder?: boolean;
  /** The list reloads when its screen comes back to the front. */
  readonly refreshOnRefocus?: boolean;
  /** The things that the list tells of: after a change of them it loads again. */
  readonly about?: About;
  /** Only `refresh` and `fetchMore` load. */
  readonly manualRefresh?: boolean;
}

/**
 * A paged list that lives in the store: what is there shows at once, and all views of it show the same records. Where a
 * refresh gets no answer the list stays, but another owner's or another query's never stands in for it.
 */
export function useStoredList<TItem, TMetadata = unknown>(
  records: ListedRecords<TItem>,
  options: StoredListOptions<TItem, TMetadata>,
): PaginatedFetcherResult<TItem, TMetadata> {
  const { owner, refreshKey = null, fetchPage, fetchLimit: limit = 20, manualRefresh = false } = options;
  const revalidate = 'revalidate' in options ? options.revalidate !== false : typeof refreshKey !== 'string';
  const isFocused = useIsFocused();
  const store = useStore();
  const reading = useReading();
  const id = getListId(options);
  const subject = JSON.stringify([id, refreshKey]);
  const [request, run] = useStoreRequests(subject);
  const [isForMore, setIsForMore] = useState(false);

  const stored = useStoreStateSelector((state) => getOwn(state.listsById, id) ?? null);
  /** What the view showed last. It stays in sight when another view refreshes it under a key of its own. */
  const [last, setLast] = useState<{ subject: string; id: string; owner: string | null } | null>(null);
  const isThere = stored !== null && (stored.refreshKey === refreshKey || last?.subject === subject);
  if (isThere && last?.subject !== subject) setLast({ subject, id, owner });

  const isEnough = isThere && stored.invalidatedAt === null;
  const { loading, error } = request ?? { loading: !manualRefresh && (revalidate || !isEnough), error: null };

  const getShownId = () => {
    if (isGoneError(error)) return null;
    const canStandIn = stored?.invalidatedAt === null && (error !== null || options.startsWithOlder);
    if (isThere || canStandIn) return id;
    return options.staleWhileRevalidate && !error && last?.owner === owner ? last.id : null;
  };
  const shownId = getShownId();
  const [read] = useState(() => createListReader(records));
  const shown = useStoreStateSelector((state) => read(state, shownId));

  const load = (offset: number, atLeast = 0) => {
    const askedAt = Date.now();
    const readAt = takeMoment();
    if (offset === 0) reading.begin();
    const listKey = offset > 0 && stored ? stored.refreshKey : refreshKey;
    setIsForMore(offset > 0);
    return run(async () => {
      const page = await fetchPages(fetchPage, { offset, limit, atLeast });
      const { data: items, complete, total = null, metadata = null } = page;
      const landed = { items, offset, askedAt, readAt, refreshKey: listKey, total, complete, metadata };
      return (state) => addPageToList(records, state, id, landed);
    });
  };

  const refresh = async () => {
    if (revalidate || !isEnough || error) await load(0);
  };

  /** What is no longer on the list leaves it; what the member scrolled through stays. */
  const reread = () => {
    store.setState(({ listsById }) => ({ listsById: invalidateLists(listsById, id) }));
    void load(0, stored?.slugs.length);
  };
  useReread(manualRefresh ? null : options.about, reading, reread);

  const askedRef = useRef<string | null>(null); // the end of a list may be reached twice in a moment
  const fetchMore = async () => {
    const offset = isThere ? stored.slugs.length : 0;
    const page = `${subject}/${offset}`;
    if (loading || askedRef.current === page || (shown && (!isThere || stored.complete))) return;
    askedRef.current = page;
    await load(offset);
    askedRef.current = null;
  };

  const beforeRef = useRef<{ subject: string; isFocused: boolean } | null>(null);
  const keepUp = useEffectEvent(() => {
    const before = beforeRef.current;
    beforeRef.current = { subject, isFocused };
    if (manualRefresh) return;
    const isNew = before?.subject !== subject;
    const isBack = options.refreshOnRefocus && isFocused && !before?.isFocused;
    const isOutdated =
      (isNew || isBack) && stored !== null && getLastChange(getThings(options.about)) > (stored.readAt ?? 0);
    if (isOutdated) reread();
    else if (isNew || isBack || !(isEnough || loading || error)) void refresh();
  });
  useEffect(() => keepUp(), [subject, isFocused, manualRefresh, isEnough, loading]);

  const isKept = error !== null && !isForMore && shown !== null;
  useCatchUp(() => void refresh(), isKept);

  return {
    req: { data: shown?.items ?? null, loading, error: isKept ? null : error },
    total: shown?.total ?? null,
    complete: shown?.complete ?? false,
    metadata: (shown?.metadata ?? null) as TMetadata | null,
    isErrorFurtherOn: error !== null && isForMore,
    fetchMore: () => void fetchMore(),
    refresh,
  };
}

/** One page, or as many as it takes. */
async function fetchPages<TItem, TMetadata>(
  fetchPage: StoredListOptions<TItem, TMetadata>['fetchPage'],
  { offset, limit, atLeast }: { readonly offset: number; readonly limit: number; readonly atLeast: number },
) {
  const items: TItem[] = [];
  let page: Page<TItem, TMetadata>;
  let complete: boolean;
  do {
    const request = { offset: offset + items.length, limit };
    page = await fetchPage(request);
    complete = isLastPage(page, request);
    items.push(...page.data);
  } while (!complete && items.length < atLeast);
  return { ...page, data: items, complete };
}

/** Reads lists for one view: items that say the same as before keep their identity, and so does the whole. */
function createListReader<TItem>(records: ListedRecords<TItem>) {
  let last: ListWithItems<TItem> | null = null;

  return (state: StoreState, id: string | null): ListWithItems<TItem> | null => {
    const list = id === null ? null : getListWithItems(records, state, id);
    const before = last?.items ?? [];
    const items = list?.items.map((item, index) =>
      shallowEqual(before[index], item) ? before[index]! : item,
    );
    const next = list && items && { ...list, items: shallowEqual(before, items) ? before : items };
    if (!shallowEqual(last, next)) last = next ?? null;
    return last;
  };
}
