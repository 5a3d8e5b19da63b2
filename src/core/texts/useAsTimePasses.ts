import { useSyncExternalStore } from 'react';

import { createListeners } from '@/core/createListeners';
import { useScreenNavigation } from '@/core/screenNavigation';
import { onAppState } from '@/platform/appState';

const MINUTE_MS = 60_000;

/** One clock for all that depends on the hour. It runs while there is any of it, and the member looks at the app. */
const { subscribe, hasAny, tell } = createListeners();
let stopClock: (() => void) | null = null;

/**
 * What `read` gives at any time, such as "3h", or whether a call is open by now. The view is drawn again only when that
 * changes. Under other screens it sleeps, and catches up when its screen comes back to the front.
 */
export function useAsTimePasses<TValue extends string | number | boolean | null>(read: () => TValue): TValue {
  const navigation = useScreenNavigation();
  const listen = (onChange: () => void) => {
    const endClock = listenToClock(() => {
      if (navigation?.isFocused() ?? true) onChange();
    });
    const endFocus = navigation?.addListener('focus', onChange);
    return () => {
      endClock();
      endFocus?.();
    };
  };
  return useSyncExternalStore(listen, read, read);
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
  let timer = setInterval(tell, MINUTE_MS);
  const stopListening = onAppState((state) => {
    clearInterval(timer);
    if (state !== 'active') return;
    tell(); // the member may have been away for a night
    timer = setInterval(tell, MINUTE_MS);
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
