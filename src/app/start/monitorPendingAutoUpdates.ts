import { wait } from '@/core/wait';

import type { AutoUpdateStatus } from './useAutoUpdater';

const GRACE_MS = 500;
const POLL_MS = 1000;
const MAX_POLLS = 30;

/**
 * Waits for the first update check, so that a new version takes over before the member has begun anything. Never fails,
 * and gives up in the end.
 */
export async function monitorPendingAutoUpdates(statusRef: {
  readonly current: AutoUpdateStatus;
}): Promise<void> {
  try {
    if (statusRef.current === 'unchecked') await wait(GRACE_MS);
    if (statusRef.current === 'unchecked') throw new Error("Auto-update check didn't start");

    for (let poll = 0; poll < MAX_POLLS; poll++) {
      if (isChecked(statusRef)) return;
      await wait(POLL_MS);
    }
    if (!isChecked(statusRef)) throw new Error('Auto-update timed out');
  } catch (error) {
    console.log('Auto-update monitor error', error);
  }
}

const isChecked = (statusRef: { readonly current: AutoUpdateStatus }) => statusRef.current === 'checked';
