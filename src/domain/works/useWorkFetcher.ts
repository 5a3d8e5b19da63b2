import type { ApiClient } from '@/core/api/ApiClient';
import { isGoneError } from '@/core/errors';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { getOwn } from '@/core/store/keyedRecord';
import { type Store, useStore } from '@/core/store/store';

import type { Work } from './work';
import { fetchWork } from './workApi';
import { addWorkToStoreState } from './workStore';

interface FetchAndUpdateWorkParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly slug: string;
  readonly includeLocked?: boolean;
}

/** Asks for a work. In place of one that is gone comes the stored one, marked as deleted. */
async function fetchWorkOrItsRest({ apiClient, store, ...params }: FetchAndUpdateWorkParams): Promise<Work> {
  try {
    return await fetchWork(apiClient, params);
  } catch (error) {
    const stored = getOwn(store.getState().worksBySlug, params.slug);
    if (!stored || !isGoneError(error)) throw error;
    return { ...stored, deletedDate: Date.now() };
  }
}

/** Brings a stored work up to date. A work that is gone is no failure. */
export async function fetchAndUpdateWork(params: FetchAndUpdateWorkParams): Promise<void> {
  try {
    const work = await fetchWorkOrItsRest(params);
    params.store.setState((state) => addWorkToStoreState(state, work));
  } catch (error) {
    if (!isGoneError(error)) throw error;
  }
}

interface WorkFetcherParams {
  readonly slug: string | null | undefined;
  /** `false` is content with the stored work. */
  readonly revalidate?: boolean;
  /** For who has to wait before asking, or to ask again. */
  readonly read?: (fetch: () => Promise<Work>) => Promise<Work>;
}

/** One work for a view: the stored copy at once, then the service's. */
export function useWorkFetcher({ slug: shownSlug = null, revalidate, read }: WorkFetcherParams) {
  const store = useStore();
  const { refresh, ...req } = useStoredFetcher({
    subject: shownSlug,
    revalidate,
    read: ({ worksBySlug }, slug) => getOwn(worksBySlug, slug),
    async load(apiClient, slug) {
      const fetch = () => fetchWorkOrItsRest({ apiClient, store, slug, includeLocked: true });
      const work = await (read ? read(fetch) : fetch());
      return (state) => addWorkToStoreState(state, work);
    },
  });
  return {
    req,
    /** Does nothing while the work loads. */
    refresh: () => (req.loading ? Promise.resolve() : refresh()),
  };
}
