import { useEffect } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';

import { fetchWork } from '../workApi';
import { updateWorksBySlug } from '../workStore';

/** The work that the screen was opened with: the stored one, or else the service's. */
export function useInitialWork(slug: string, includeLocked: boolean) {
  const apiClient = useApiClient();
  const store = useStore();
  const work = useStoreStateSelector((state) => getOwn(state.worksBySlug, slug) ?? null);
  const [{ loading, error }, actions] = useRequestReducer<true>();

  const isMissing = !work && !loading && !error;
  useEffect(() => {
    if (!isMissing) return;
    const load = async () => {
      actions.start();
      try {
        const loaded = await fetchWork(apiClient, { slug, includeLocked });
        store.setState((state) => ({ worksBySlug: updateWorksBySlug(state.worksBySlug, [loaded]) }));
        actions.success(true);
      } catch (failure) {
        actions.fail(normalizeError(failure));
      }
    };
    void load();
  }, [isMissing, actions, apiClient, store, slug, includeLocked]);

  return { work, error };
}
