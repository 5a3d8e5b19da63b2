/** Starts the app anew, on an update if one was fetched. Rejects when the phone refuses. */
export { reloadApp as restartApp } from '@/platform/updates';
