import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { getOwn } from '@/core/keyedRecord';
import { type Store, useStore } from '@/core/store';
import type { RequestState } from '@/core/useRequestReducer';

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
  const running = useRef(new Set<string>());
  const shownFor = useRef<string | null>(null);

  const startAfresh = (): WorkRequest => {
    const stored = slug ? getOwn(store.getState().worksBySlug, slug) : null;
    return { slug, loading: false, data: stored ?? null, error: null };
  };
  const [latest, setLatest] = useState(startAfresh);
  // A request belongs to one work: another slug starts from its own stored copy.
  const request = latest.slug === slug ? latest : startAfresh();

  const refresh = async () => {
    if (!slug || running.current.has(slug)) return;
    const update = (change: (last: WorkRequest) => Partial<WorkRequest>) =>
      setLatest((last) => (last.slug === slug ? { ...last, ...change(last) } : last));

    running.current.add(slug);
    setLatest((last) => ({ ...(last.slug === slug ? last : startAfresh()), loading: true }));
    try {
      const work = await fetchWork(apiClient, { slug, includeLocked: true });
      update(() => ({ loading: false, data: work, error: null }));
      storeWork(store, work);
    } catch (error) {
      const deletedDate = Date.now();
      const gone = isGone(error);
      if (gone) markGone(store, slug, deletedDate);
      update(({ data }) =>
        gone && data
          ? { loading: false, data: { ...data, deletedDate }, error: null }
          : { loading: false, error: normalizeError(error) },
      );
    } finally {
      running.current.delete(slug);
    }
  };

  const isEmpty = !request.data && !request.error && !request.loading;
  useEffect(() => {
    const firstShown = shownFor.current !== slug;
    shownFor.current = slug;
    if (isEmpty || (firstShown && revalidate)) void refresh();
    // `refresh` is new on every drawing: only another work, or one with nothing to show, starts a request.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [slug, revalidate, isEmpty]);

  const { loading, data, error } = request;
  return { req: { loading, data, error }, refresh };
}
