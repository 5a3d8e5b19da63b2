import { reportError } from '@/core/tracking/reportError';

import { sessionLogoutRef } from './sessionLogoutRef';

interface SessionEnd {
  /** Over with the logout, whatever came of it. */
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
  const logout = run()
    .catch((error: unknown) => reportError(error))
    .finally(() => {
      if (running?.logout === logout) running = null;
    });
  running = { logout, hasMemberLeft };
}

/**
 * For all dialogs and toasts. While a session ends, everything that needs it fails: whoever is then asked to log in reads
 * nothing of that.
 */
export function tellIfMemberStays(tell: () => void) {
  if (!running) {
    tell();
    return;
  }
  const { logout, hasMemberLeft } = running;
  void logout.then(() => {
    if (!hasMemberLeft()) tell();
  });
}
