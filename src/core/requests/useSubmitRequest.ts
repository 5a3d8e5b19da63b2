import { normalizeError } from '@/core/errors';

import { sendOrRefresh } from './refusals';
import { type RequestState, useRequestReducer } from './useRequestReducer';

/**
 * What a `FormModal` shows while its values are sent, and what sends them. The answer is the form's own: null closes it,
 * a failure keeps it open with all that was written. `refresh` reads again what the service refuses to change.
 */
export function useSubmitRequest(refresh?: () => unknown): readonly [
  RequestState<null>,
  (request: () => Promise<unknown>) => Promise<Error | null>,
  /** For a form that opens again. */
  () => void,
] {
  const [submitState, { start, success, fail, reset }] = useRequestReducer<null>();
  const submit = async (request: () => Promise<unknown>) => {
    start();
    try {
      await sendOrRefresh(request, refresh);
      success();
      return null;
    } catch (error) {
      const failure = normalizeError(error);
      fail(failure);
      return failure;
    }
  };
  return [submitState, submit, reset];
}
