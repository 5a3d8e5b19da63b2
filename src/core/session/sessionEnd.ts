import { createListeners } from '@/core/createListeners';
import { isRecord } from '@/core/errors';
import { waitAtMost } from '@/core/requests/waitAtMost';
import { reportError } from '@/core/tracking/reportError';

import { sessionLogoutRef } from './sessionLogoutRef';

interface SessionEnd {
  /** Over with the logout, whatever came of it; on a dead line before that. */
  readonly logout: Promise<void>;
  readonly hasMemberLeft: () => boolean;
}

let running: SessionEnd | null = null;

/** Logs out a member whom the service no longer knows. */
export function endSession(hasMemberLeft: () => boolean) {
  const logOut = sessionLogoutRef.current;
  if (!logOut) return;
  const run = async () => {
    await logOut();
  };
  const logout = waitAtMost(run().catch((error: unknown) => reportError(error))).finally(() => {
    if (running?.logout === logout) running = null;
  });
  running = { logout, hasMemberLeft };
}

/** For refusals of the service: somebody whom it no longer knows is refused what is their own. */
export const { subscribe: onRefusal, tell: tellOfRefusal } = createListeners();

let isForNobody = false;

const lateFailures = new WeakSet<object>();

/** What a member asked for fails after they have left: what is said of it at once is not for whoever is there now. */
export function dropNextWords(failure: unknown) {
  if (isRecord(failure)) lateFailures.add(failure);
  isForNobody = true;
  setTimeout(() => {
    isForNobody = false;
  });
}

/** For who tells of a failure only after another request: whether the member whom it was for has left. */
export const isForNobodyHere = (failure: unknown) => isRecord(failure) && lateFailures.has(failure);

/**
 * For all dialogs and toasts. While a session ends, everything that needs it fails: whoever is then asked to log in reads
 * nothing of that, and `drop` runs in place of `tell`.
 */
export function tellIfMemberStays(tell: () => void, drop = () => {}) {
  if (isForNobody) drop();
  else if (!running) tell();
  else {
    const { logout, hasMemberLeft } = running;
    void logout.then(() => (hasMemberLeft() ? drop() : tell()));
  }
}
