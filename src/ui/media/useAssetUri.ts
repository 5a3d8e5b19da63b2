import { useEffect, useState } from 'react';

import { loadAsset } from '@/platform/assets';

import { type ImageAssetName, imageAssets } from './imageAssets';

/** Where a picture or film that ships with the app lies; null until it is there. */
export function useAssetUri(name: ImageAssetName): string | null {
  if (!Object.hasOwn(imageAssets, name)) throw new Error(`Static image asset ${name} not found`);
  const { source } = imageAssets[name];
  const [loaded, setLoaded] = useState<{ source: unknown; uri?: string; error?: unknown } | null>(null);

  useEffect(() => {
    let isCurrent = true;
    loadAsset(source).then(
      ({ localUri }) => isCurrent && setLoaded({ source, uri: localUri }),
      (error: unknown) => isCurrent && setLoaded({ source, error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [source]);

  if (loaded?.source !== source) return null;
  if (loaded.error) throw loaded.error;
  return loaded.uri ?? null;
}
