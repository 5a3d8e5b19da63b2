import { documentDirectory, downloadAsync } from 'expo-file-system/legacy';
import { shareAsync } from 'expo-sharing';

import type { Download } from './files.types';

/** Saves a file of the network in the app's own folder. The name must be one without a path. */
export async function download(url: string, name: string): Promise<Download | null> {
  return downloadAsync(url, documentDirectory + encodeURIComponent(name));
}

/** Offers a file to the phone's other apps, where the member saves or sends it. */
export async function shareFile(uri: string): Promise<void> {
  await shareAsync(uri);
}
