import { useEffect, useEffectEvent } from 'react';

import { subscribeToOpening } from '@/core/push/reconnect';
import { useIsFocused } from '@/navigation/focus';
import { useCatchUp } from '@/ui/loading/useCatchUp';

/**
 * Runs `callback` on the screen in front when news may have been missed: the member comes back to the app, the network
 * does, or the app begins to listen. Who comes out of a push often gets the next words before that, and nobody tells of
 * them.
 */
export function useMissedNews(callback: () => void) {
  const isFocused = useIsFocused();
  const catchUp = () => {
    if (isFocused) callback();
  };
  const start = useEffectEvent(catchUp);
  useCatchUp(catchUp);
  useEffect(
    () =>
      subscribeToOpening((isAgain) => {
        if (!isAgain) start();
      }),
    [],
  );
}
