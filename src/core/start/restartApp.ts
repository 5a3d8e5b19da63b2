import { reloadApp } from '@/platform/updates';

/** Starts the app anew, on an update if one was fetched. Rejects when the phone refuses. */
export function restartApp(): Promise<void> {
  return reloadApp();
}
