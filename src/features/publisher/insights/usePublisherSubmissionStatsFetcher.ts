import { useEffect, useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useStore, useStoreStateSelector } from '@/core/store/store';

import { getPublisherSubmissionStats, type PublisherStatsParams } from './publisherStatsApi';
import { addStatsToStoreState, getStatsFromStoreState } from './publisherStatsStore';

interface LoadOptions {
  /** `false` keeps figures that the store has. */
  readonly revalidate?: boolean;
}

/** How a publisher deals with submissions; what the store remembers shows at once. */
export function usePublisherSubmissionStatsFetcher(
  { orgSlug, categoryId }: PublisherStatsParams,
  { revalidate }: LoadOptions,
) {
  const apiClient = useApiClient();
  const store = useStore();
  const session = useSession();
  const stats = useStoreStateSelector((state) => getStatsFromStoreState(state, { orgSlug, categoryId }));
  const [{ loading, error }, actions] = useRequestReducer<null>();
  const loadRef = useRef(0); // only the answer of the latest load counts

  const refresh = async (options: LoadOptions = {}) => {
    if (stats && options.revalidate === false) return;
    const load = (loadRef.current += 1);
    const params = { orgSlug, ...(categoryId !== undefined && { categoryId }) };
    const forProfileSlug = isLoggedIn(session) ? session.profile.slug : undefined;

    actions.start();
    const answer = await getPublisherSubmissionStats(apiClient, { ...params, forProfileSlug }).catch(
      normalizeError,
    );
    if (!(answer instanceof Error)) store.setState((state) => addStatsToStoreState(state, params, answer));
    if (loadRef.current !== load) return;
    if (answer instanceof Error) actions.fail(answer);
    else actions.success();
  };

  useEffect(() => {
    void refresh({ revalidate: Boolean(revalidate) });
    return () => {
      loadRef.current += 1;
    };
    // `refresh` is new on every drawing: only other parameters start a request.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [orgSlug, categoryId]);

  return { stats, loading, error, refresh };
}
