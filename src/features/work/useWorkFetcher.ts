import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import type { RequestState } from '@/core/requests/useRequestReducer';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';

import type { Work } from './work';
import { fetchWork } from './workApi';
import { updateWorksBySlug, updateWorkStoreState } from './workStore';

interface FetchAndUpdateWorkParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly slug: string;
  readonly includeLocked?: boolean;
}

/** The service no longer shows the work to this member: deleted, or taken out of their sight. */
function isGone(error: unknown): boolean {
  return ['ApiUnauthorizedError', 'ApiNotFoundError'].includes(normalizeError(error).name);
}

function storeWork(store: Store, work: Work) {
  store.setState((state) => {
    const worksBySlug = updateWorksBySlug(state.worksBySlug, [work]);
    return worksBySlug === state.worksBySlug ? null : { worksBySlug };
  });
}

function markGone(store: Store, slug: string, deletedDate: number) {
  store.setState((state) => updateWorkStoreState(state, slug, { deletedDate }));
}

/** Brings a stored work up to date. A work that is gone is marked as deleted, which is no failure. */
export async function fetchAndUpdateWork(params: FetchAndUpdateWorkParams): Promise<void> {
  const { apiClient, store, slug, includeLocked } = params;
  try {
    storeWork(store, await fetchWork(apiClient, { slug, includeLocked }));
  } catch (error) {
    if (!isGone(error)) throw error;
    markGone(store, slug, Date.now());
  }
}

interface WorkFetcherParams {
  readonly slug: string | null | undefined;
  /** `false` is content with the stored work. */
  readonly revalidate?: boolean;
}

interface WorkRequest extends RequestState<Work> {
  readonly slug: string | null;
}

/** One work for a view: the stored copy at once, then the service's. */
export function useWorkFetcher({ slug = null, revalidate = true }: WorkFetcherParams) {
  const apiClient = useApiClient();
  const store = useStore();
  const runningRef = useRef(new Set<string>());
  const shownForRef = useRef<string | null>(null);
  const [latest, setLatest] = useState(() => createRequest(store, slug));
  // A request belongs to one work: another slug starts from its own stored copy.
  const request = latest.slug === slug ? latest : createRequest(store, slug);

  const refresh = async () => {
    const running = runningRef.current;
    if (!slug || running.has(slug)) return;
    running.add(slug);
    setLatest((last) => ({ ...(last.slug === slug ? last : createRequest(store, slug)), loading: true }));
    const end = await requestWork(apiClient, store, slug);
    running.delete(slug);
    setLatest((last) => (last.slug === slug ? { ...last, ...end(last.data), loading: false } : last));
  };

  const isEmpty = !request.data && !request.error && !request.loading;
  useEffect(() => {
    const firstShown = shownForRef.current !== slug;
    shownForRef.current = slug;
    if (isEmpty || (firstShown && revalidate)) void refresh();
    // `refresh` is new on every drawing: only another work, or one with nothing to show, starts a request.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [slug, revalidate, isEmpty]);

  const { loading, data, error } = request;
  return { req: { loading, data, error }, refresh };
}

function createRequest(store: Store, slug: string | null): WorkRequest {
  const stored = slug ? getOwn(store.getState().worksBySlug, slug) : null;
  return { slug, loading: false, data: stored ?? null, error: null };
}

/** Asks for a work and stores it; gives what a view that held `data` shows from then on. */
async function requestWork(apiClient: ApiClient, store: Store, slug: string) {
  try {
    const work = await fetchWork(apiClient, { slug, includeLocked: true });
    storeWork(store, work);
    return () => ({ data: work, error: null });
  } catch (error) {
    const deletedDate = Date.now();
    const gone = isGone(error);
    if (gone) markGone(store, slug, deletedDate);
    return (data: Work | null) =>
      gone && data ? { data: { ...data, deletedDate }, error: null } : { error: normalizeError(error) };
  }
}
