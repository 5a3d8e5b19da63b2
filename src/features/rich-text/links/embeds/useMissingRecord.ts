import { useEffect, useEffectEvent, useState } from 'react';

import { normalizeError } from '@/core/errors';

/** Loads what the store lacks when a card is shown, once. Gives the failure. */
export function useMissingRecord(isMissing: boolean, load: () => Promise<void>): Error | null {
  const [error, setError] = useState<Error | null>(null);
  const startLoad = useEffectEvent(load);

  useEffect(() => {
    if (!isMissing) return undefined;
    let isCurrent = true;
    startLoad().catch((failure: unknown) => {
      if (isCurrent) setError(normalizeError(failure));
    });
    return () => {
      isCurrent = false;
    };
  }, [isMissing]);

  return isMissing ? error : null;
}
