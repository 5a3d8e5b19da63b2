import type { AssetSource } from './assets.types';

export async function loadAsset(source: AssetSource): Promise<{ localUri: string }> {
  return { localUri: typeof source === 'object' ? source.uri : String(source) };
}
