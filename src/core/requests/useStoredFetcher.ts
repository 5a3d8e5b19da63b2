import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { afterPicture } from '@/core/afterPicture';
import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { isGoneError, normalizeError } from '@/core/errors';
import { shallowEqual, type StoreChange, useStore, useStoreStateSelector } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';

import type { RequestState } from './useRequestReducer';
import { type About, getThings, MEANWHILE, useReading, useReread } from './useReread';

export interface StoredFetcherOptions<TData> {
  /** Names what the view is about, with all that `load` depends on; null asks for nothing. */
  readonly subject: string | null;
  /** What the store has of it. */
  readonly read: (state: StoreState, subject: string) => TData | null | undefined;
  /** For what `read` puts together anew; by default it may be a list or a record of stored records. */
  readonly isEqual?: (a: TData | null, b: TData | null) => boolean;
  /** Asks the service, and gives what to write into the store. */
  readonly load: (apiClient: ApiClient, subject: string) => Promise<(state: StoreState) => StoreChange>;
  /** `false` is content with what the store has. */
  readonly revalidate?: boolean;
  /** Tells stored data that are too old, or only a part, to be content with. */
  readonly isEnough?: (data: TData) => boolean;
  /** The things that the records tell of: after a change of them they are read again. */
  readonly about?: About;
  /** They are read again when the member is back in the app, too: others may have changed them. */
  readonly catchesUp?: boolean;
}

export interface StoredFetcherResult<TData> extends RequestState<TData> {
  /** Asks again, and ends with the request. */
  readonly refresh: (options?: RefreshOptions) => Promise<void>;
}

interface RefreshOptions {
  /** `false` asks only for what is missing. */
  readonly revalidate?: boolean;
  /** Fails when the request does, for callers that can't go on without its answer. */
  readonly isNeeded?: boolean;
}

/**
 * Records of the service for a view: the stored ones at once, then fresh ones, and again for another subject. A late
 * answer only reaches the store, and never replaces a newer one there.
 */
export function useStoredFetcher<TData>(options: StoredFetcherOptions<TData>): StoredFetcherResult<TData> {
  const { subject, read, load, isEqual = shallowEqual, isEnough = () => true } = options;
  const apiClient = useApiClient();
  const store = useStore();
  const reading = useReading();

  const select = (state: StoreState) => (subject === null ? null : (read(state, subject) ?? null));
  const isWanted = (stored: TData | null, revalidate = true) =>
    subject !== null && (revalidate || stored === null || !isEnough(stored));

  const data = useStoreStateSelector(select, isEqual);
  const isMissing = data === null;
  const isToBegin = isWanted(data, options.revalidate);
  const [{ loading, error }, run] = useStoreRequests(subject, isToBegin);

  const ask = async (runOptions?: RunOptions) => {
    if (subject === null) return null;
    reading.begin();
    const failure = await run(() => load(apiClient, subject), runOptions);
    if (failure && !isGoneError(failure)) reading.fail();
    return failure;
  };
  const refresh = async ({ revalidate, isNeeded }: RefreshOptions = {}) => {
    if (!isWanted(select(store.getState()), revalidate)) return;
    const failure = await ask();
    if (failure && isNeeded) throw failure;
  };

  const reread = () => void ask({ keepsShown: select(store.getState()) !== null });
  const things = [...getThings(options.about), ...(options.catchesUp ? [MEANWHILE] : [])];
  useReread(subject === null ? null : things, reading, reread);

  const begin = useEffectEvent(() => {
    if (!isToBegin) return undefined;
    return isMissing ? void ask() : afterPicture(() => void ask());
  });
  useEffect(() => begin(), [subject]);

  // A change elsewhere may take records out of the store that this view still shows.
  const replaceMissing = useEffectEvent(() => void (loading || refresh()));
  useEffect(() => {
    if (isMissing) replaceMissing();
  }, [isMissing]);

  return { data, loading, error, refresh };
}

type Load = () => Promise<(state: StoreState) => StoreChange>;

interface RunOptions {
  /** Nobody asked for it: what shows outlasts a failure. */
  readonly keepsShown?: boolean;
}

/**
 * The latest request about what a view shows, and what runs another. An answer goes into the store, unless a newer one
 * came before it; a failure is given back.
 */
function useStoreRequests(subject: string | null, isToBegin: boolean) {
  const store = useStore();
  const first: ShownRequest = { subject, number: 0, loading: isToBegin, error: null };
  const [shown, dispatch] = useReducer(reduceShownRequest, first);
  const [loads] = useState(createLoadOrder);
  if (shown.subject !== subject) dispatch({ type: 'show', request: first });

  const run = async (load: Load, { keepsShown = false }: RunOptions = {}): Promise<Error | null> => {
    const { number, isNewest } = loads.begin(subject);
    dispatch({ type: 'start', subject, number });
    let error: Error | null = null;
    try {
      const change = await load();
      if (isNewest()) store.setState(change); // fails when the store can't take it
    } catch (failure) {
      error = normalizeError(failure);
    }
    const isHidden = keepsShown && !isGoneError(error);
    dispatch({ type: 'end', number, error: isHidden ? null : error }); // in one turn with the change: no view sees one without the other
    return error;
  };
  return [shown, run] as const;
}

/** Numbers the loads, and knows of an answer whether one that was asked for later has come before it. */
function createLoadOrder() {
  let count = 0;
  const lastAnswered = new Map<string | null, number>();

  return {
    begin(subject: string | null) {
      const number = (count += 1);
      const isNewest = () => {
        if (number < (lastAnswered.get(subject) ?? 0)) return false;
        lastAnswered.set(subject, number);
        return true;
      };
      return { number, isNewest };
    },
  };
}

/** The latest request for what the view shows. */
interface ShownRequest {
  readonly subject: string | null;
  readonly number: number;
  readonly loading: boolean;
  /** It stays until a request succeeds. */
  readonly error: Error | null;
}

type RequestStep =
  | { readonly type: 'show'; readonly request: ShownRequest }
  | { readonly type: 'start'; readonly subject: string | null; readonly number: number }
  | { readonly type: 'end'; readonly number: number; readonly error: Error | null };

function reduceShownRequest(shown: ShownRequest, step: RequestStep): ShownRequest {
  switch (step.type) {
    case 'show':
      return step.request;
    case 'start':
      return step.subject === shown.subject ? { ...shown, number: step.number, loading: true } : shown;
    case 'end':
      return step.number === shown.number ? { ...shown, loading: false, error: step.error } : shown;
  }
}
