import { reloadAppAsync } from 'expo';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';

/** Builds for development have no update service: there is never anything new for them. */
export async function isUpdateAvailable(): Promise<boolean> {
  return isEnabled && (await checkForUpdateAsync()).isAvailable;
}

export async function fetchUpdate(): Promise<void> {
  await fetchUpdateAsync();
}

/** Starts the app anew, on the update that was fetched last. */
export async function reloadApp(): Promise<void> {
  await (isEnabled ? reloadAsync() : reloadAppAsync());
}
