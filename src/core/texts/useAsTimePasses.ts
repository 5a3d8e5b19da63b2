import { useSyncExternalStore } from 'react';

import { onAppState } from '@/platform/appState';

const MINUTE_MS = 60_000;

/** One clock for all texts that tell an age. It runs while there are any. */
const listeners = new Set<() => void>();
let stopClock: (() => void) | null = null;

/** What `read` gives at any time, such as "3h". The view is drawn again only when that changes. */
export function useAsTimePasses<TValue extends string | number | boolean>(read: () => TValue): TValue {
  return useSyncExternalStore(listenToClock, read, read);
}

function listenToClock(listener: () => void): () => void {
  listeners.add(listener);
  stopClock ??= startClock();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopClock?.();
    stopClock = null;
  };
}

function startClock(): () => void {
  const tick = () => listeners.forEach((tell) => tell());
  const timer = setInterval(tick, MINUTE_MS);
  // A phone stops the clock while the member is elsewhere.
  const stopListening = onAppState((state) => {
    if (state === 'active') tick();
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
