import isDeepEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useLatestRef } from '@/core/useLatestRef';

import { useRequestReducer, type RequestActions, type RequestState } from './useRequestReducer';

export interface FetcherResult<TData> {
  readonly req: RequestState<TData>;
  /** Loads again now. */
  readonly refresh: () => void;
  /** For changes that the member made to the loaded data. */
  readonly actions: RequestActions<TData>;
}

/**
 * Loads one result, and again whenever the parameters change in content. The function is one that keeps its identity,
 * such as a feature's call to the service.
 */
export function useFetcher<TParams, TData>(
  fetchData: (apiClient: ApiClient, params: TParams) => Promise<TData>,
  params: TParams,
  { initialData = null }: { initialData?: TData | null } = {},
): FetcherResult<TData> {
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<TData>(initialData);
  const requestRef = useLatestRef({ fetchData, params });
  const lastLoadRef = useRef<{ fetchData: unknown; params: unknown } | null>(null);

  const [refresh] = useState(() => () => {
    const load = { ...requestRef.current };
    lastLoadRef.current = load;
    actions.start();
    load.fetchData(apiClient, load.params).then(
      (data) => {
        if (lastLoadRef.current === load) actions.success(data);
      },
      (error: unknown) => {
        if (lastLoadRef.current === load) actions.fail(normalizeError(error));
      },
    );
  });

  useEffect(() => {
    const last = lastLoadRef.current;
    if (last?.fetchData !== fetchData || !isDeepEqual(last.params, params)) refresh();
  }, [fetchData, params, refresh]);

  return { req, refresh, actions };
}
