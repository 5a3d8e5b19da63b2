import { normalizeError } from '@/core/errors';

import { sendOrRefresh } from './refusals';
import { type RequestState, useRequestReducer } from './useRequestReducer';

type Submit<TResult> = (request: () => Promise<TResult>) => Promise<Error | null>;

/**
 * What a view sends, how that fares, and what came back. Sending ends with null or the failure, as a form wants it: null
 * closes the form, a failure keeps it open with all that was written. `refresh` reads again what the service refuses to
 * change.
 */
export function useSubmitRequest<TResult = unknown>(
  refresh?: () => unknown,
): readonly [req: RequestState<TResult>, submit: Submit<TResult>, reset: () => void] {
  const [req, { start, success, fail, reset }] = useRequestReducer<TResult>();
  const submit: Submit<TResult> = async (request) => {
    start();
    try {
      const result = await sendOrRefresh(request, refresh);
      success(() => result); // which may be a function itself
      return null;
    } catch (error) {
      const failure = normalizeError(error);
      fail(failure);
      return failure;
    }
  };
  return [req, submit, reset];
}
