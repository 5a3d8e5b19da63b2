import { useReducer, useState } from 'react';

import { InvariantError } from '@/core/errors';

export interface RequestState<TData> {
  readonly loading: boolean;
  /** The last good result; it stays while the next request runs or fails. */
  readonly data: TData | null;
  readonly error: Error | null;
}

/** The next data, or how to make it from the present ones; without a value the data stay as they are. */
type RequestSuccess<TData> =
  | TData
  | null
  | undefined
  | ((data: TData | null) => TData | null | undefined | void);

export interface RequestActions<TData> {
  readonly start: () => void;
  readonly success: (data?: RequestSuccess<TData>) => void;
  readonly fail: (error: Error) => void;
  readonly reset: () => void;
}

type RequestAction<TData> =
  | { type: 'start' }
  | { type: 'success'; data: RequestSuccess<TData> }
  | { type: 'fail'; error: Error }
  | { type: 'reset' };

/** The state of one request of a view, and the actions that move it. The actions keep their identity. */
export function useRequestReducer<TData>(
  initialData: TData | null = null,
): [RequestState<TData>, RequestActions<TData>] {
  const [state, dispatch] = useReducer(reduceRequest<TData>, {
    loading: false,
    data: initialData,
    error: null,
  });
  const [actions] = useState<RequestActions<TData>>(() => ({
    start: () => dispatch({ type: 'start' }),
    success: (data) => dispatch({ type: 'success', data }),
    fail: (error) => dispatch({ type: 'fail', error }),
    reset: () => dispatch({ type: 'reset' }),
  }));
  return [state, actions];
}

function reduceRequest<TData>(state: RequestState<TData>, action: RequestAction<TData>): RequestState<TData> {
  switch (action.type) {
    case 'start':
      return { ...state, loading: true };
    case 'success': {
      const data = isUpdater(action.data) ? action.data(state.data) : action.data;
      return { loading: false, data: data === undefined ? state.data : (data as TData | null), error: null };
    }
    case 'fail':
      if (!(action.error instanceof Error)) {
        console.error('Received invalid error in request reducer failure', typeof action.error);
        throw new InvariantError('Received invalid error in request reducer failure');
      }
      return { ...state, loading: false, error: action.error };
    case 'reset':
      return { loading: false, data: null, error: null };
    default:
      throw new InvariantError('Invalid request reducer action');
  }
}

function isUpdater<TData>(
  data: RequestSuccess<TData>,
): data is (data: TData | null) => TData | null | undefined | void {
  return typeof data === 'function';
}
