import { useSyncExternalStore } from 'react';

// Counts, push settings, analytics and the like wait until the member sees the first screen.

let shown = false;
let showResolve: () => void;
const whenShown = new Promise<void>((resolve) => (showResolve = resolve));
const listeners = new Set<() => void>();

/** Called once, when start-up is over; what waited begins as soon as the screen is painted. */
export function markFirstScreenShown() {
  whenIdle(() => {
    shown = true;
    showResolve();
    listeners.forEach((listener) => listener());
  });
}

export function whenFirstScreenShown(): Promise<void> {
  return whenShown;
}

export function useFirstScreenShown(): boolean {
  return useSyncExternalStore(subscribe, isShown, isShown);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const isShown = () => shown;

function whenIdle(run: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: 1000 });
  else setTimeout(run, 0);
}
