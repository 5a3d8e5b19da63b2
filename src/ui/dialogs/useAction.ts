import { useRef, useState } from 'react';

import { sendOrRefresh } from '@/core/requests/refusals';

import { tellFailure } from './tellFailure';

/**
 * What a button does with the service: it is busy meanwhile, a second press does nothing, and a failure is told in these
 * words. Gives whether it runs, and what runs it; that ends with whether it succeeded. Whatever somebody else may have
 * changed meanwhile goes with its `refresh`, which reads it again where the service refuses.
 */
export function useAction(failureText: string | ((error: unknown) => string), refresh?: () => unknown) {
  const [isBusy, setIsBusy] = useState(false);
  const isRunningRef = useRef(false); // two presses may come before the next drawing

  const run = async (send: () => Promise<unknown>): Promise<boolean> => {
    if (isRunningRef.current) return false;
    isRunningRef.current = true;
    setIsBusy(true);
    let hasFailed = false;
    try {
      await sendOrRefresh(send, refresh);
    } catch (error) {
      hasFailed = true;
      tellFailure(error, typeof failureText === 'string' ? failureText : failureText(error));
    }
    isRunningRef.current = false;
    setIsBusy(false);
    return !hasFailed;
  };
  return [isBusy, run] as const;
}
