import { useEffect, useEffectEvent } from 'react';

import { subscribeToOpening } from '@/core/push/reconnect';
import { useIsFocused } from '@/navigation/focus';

/**
 * Runs `callback` when the app begins to listen for news, on the screen in front. Who comes out of a push often gets the
 * next words before that, and nobody tells of them.
 */
export function useListeningStart(callback: () => void) {
  const isFocused = useIsFocused();
  const start = useEffectEvent(() => {
    if (isFocused) callback();
  });
  useEffect(
    () =>
      subscribeToOpening((isAgain) => {
        if (!isAgain) start();
      }),
    [],
  );
}
