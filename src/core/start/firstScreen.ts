import { useSyncExternalStore } from 'react';

import { createListeners } from '@/core/createListeners';
import { waitAtMost } from '@/core/requests/waitAtMost';

// Counts, push settings, analytics and the like wait until the member sees the first screen.

let shown = false;
let showResolve: () => void;
const whenShown = new Promise<void>((resolve) => (showResolve = resolve));
const views = createListeners();

let tellPicture: () => void;
const whenPictureShown = new Promise<void>((resolve) => (tellPicture = resolve));

/** Pictures that don't come hold nothing up for longer. */
const PATIENCE_MS = 1500;

/** Called once, when start-up is over; what waited begins as soon as the screen is painted, with its first picture. */
export function markFirstScreenShown({ hasPictures = false } = {}) {
  if (hasPictures) void waitAtMost(whenPictureShown, PATIENCE_MS).then(() => whenIdle(endWaiting));
  else whenIdle(endWaiting);
}

function endWaiting() {
  shown = true;
  showResolve();
  views.tell();
}

/** For screens that are there for their pictures. */
export const markPictureShown = () => tellPicture();

export function whenFirstScreenShown(): Promise<void> {
  return whenShown;
}

export function useFirstScreenShown(): boolean {
  return useSyncExternalStore(views.subscribe, isShown, isShown);
}

const isShown = () => shown;

function whenIdle(run: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run, { timeout: 1000 });
  else setTimeout(run, 0);
}
