import isDeepEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { isGoneError, normalizeError } from '@/core/errors';
import { useLatestRef } from '@/core/useLatestRef';

import { useRequestReducer, type RequestActions, type RequestState } from './useRequestReducer';
import { type About, useReading, useReread } from './useReread';

export interface FetcherResult<TData> {
  readonly req: RequestState<TData>;
  /** Loads again now, and ends with the request. */
  readonly refresh: () => Promise<void>;
  /** For changes that the member made to the loaded data. Once others are shown they change nothing. */
  readonly actions: RequestActions<TData>;
}

interface FetcherOptions<TData> {
  readonly initialData?: TData | null;
  /** `false` asks for nothing. */
  readonly enabled?: boolean;
  /** What it tells of: after a change of that it loads again. */
  readonly about?: About;
}

/**
 * Loads one result that the store does not keep, and again whenever the parameters change in content. The function is
 * one that keeps its identity, such as a feature's call to the service.
 */
export function useFetcher<TParams, TData>(
  fetchData: (apiClient: ApiClient, params: TParams) => Promise<TData>,
  params: TParams,
  { initialData = null, enabled = true, about }: FetcherOptions<TData> = {},
): FetcherResult<TData> {
  const apiClient = useApiClient();
  const [req, actions] = useRequestReducer<TData>(initialData);
  const reading = useReading();
  const requestRef = useLatestRef({ fetchData, params, enabled });
  const hasDataRef = useLatestRef(req.data !== null);
  const lastLoadRef = useRef<{ fetchData: unknown; params: unknown } | null>(null);

  const [{ refresh, reread }] = useState(() => {
    const fail = (failure: Error, isAsked: boolean) => {
      const isGone = isGoneError(failure);
      if (!isGone) reading.fail();
      if (isAsked || isGone || !hasDataRef.current) actions.fail(failure);
      else actions.success(); // with what is there
    };
    const run = async (isAsked: boolean) => {
      const load = { ...requestRef.current };
      if (!load.enabled) return;
      lastLoadRef.current = load;
      reading.begin();
      actions.start();
      try {
        const data = await load.fetchData(apiClient, load.params);
        if (lastLoadRef.current === load) actions.success(data);
      } catch (error) {
        if (lastLoadRef.current === load) fail(normalizeError(error), isAsked);
      }
    };
    return { refresh: () => run(true), reread: () => run(false) };
  });

  useReread(enabled ? about : null, reading, () => void reread());

  useEffect(() => {
    const last = lastLoadRef.current;
    if (!enabled) lastLoadRef.current = null;
    else if (last?.fetchData !== fetchData || !isDeepEqual(last.params, params)) void refresh();
  }, [fetchData, params, enabled, refresh]);

  const ifShown = (change: () => void) => {
    if (isDeepEqual(requestRef.current.params, params)) change();
  };
  const succeed: typeof actions.success = (data) => {
    const isWhole = data !== undefined && typeof data !== 'function';
    if (isWhole && lastLoadRef.current) lastLoadRef.current = { ...lastLoadRef.current }; // what is on its way is older
    actions.success(data);
  };

  return {
    req: enabled || !req.loading ? req : { ...req, loading: false },
    refresh,
    actions: {
      start: () => ifShown(actions.start),
      success: (data) => ifShown(() => succeed(data)),
      fail: (error) => ifShown(() => actions.fail(error)),
      reset: () => ifShown(actions.reset),
    },
  };
}
