import { Asset } from 'expo-asset';

import type { AssetSource } from './assets.types';

/** Brings a file of the app itself (a `require` of it) to where other apps and uploads can read it. */
export async function loadAsset(source: AssetSource): Promise<{ localUri: string }> {
  const asset = await Asset.fromModule(source as number).downloadAsync();
  return { localUri: asset.localUri ?? asset.uri };
}
