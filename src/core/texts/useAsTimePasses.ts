import { useSyncExternalStore } from 'react';

import { createListeners } from '@/core/createListeners';
import { onAppState } from '@/platform/appState';

const MINUTE_MS = 60_000;

/** One clock for all texts that tell an age. It runs while there are any. */
const { subscribe, hasAny, tell } = createListeners();
let stopClock: (() => void) | null = null;

/** What `read` gives at any time, such as "3h". The view is drawn again only when that changes. */
export function useAsTimePasses<TValue extends string | number | boolean>(read: () => TValue): TValue {
  return useSyncExternalStore(listenToClock, read, read);
}

function listenToClock(listener: () => void): () => void {
  const end = subscribe(listener);
  stopClock ??= startClock();
  return () => {
    end();
    if (hasAny()) return;
    stopClock?.();
    stopClock = null;
  };
}

function startClock(): () => void {
  const timer = setInterval(tell, MINUTE_MS);
  // A phone stops the clock while the member is elsewhere.
  const stopListening = onAppState((state) => {
    if (state === 'active') tell();
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
