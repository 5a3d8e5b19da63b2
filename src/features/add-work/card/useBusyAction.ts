import { useState } from 'react';

/** Whether an action runs, and what starts it. A second press meanwhile does nothing. */
export function useBusyAction(act: () => Promise<void>): readonly [isBusy: boolean, run: () => void] {
  const [isBusy, setIsBusy] = useState(false);
  const run = async () => {
    if (isBusy) return;
    setIsBusy(true);
    await act();
    setIsBusy(false);
  };
  return [isBusy, () => void run()];
}
