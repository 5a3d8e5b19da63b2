import { type FontSource, useFonts } from 'expo-font';

import type { AssetSource } from './assets.types';

/** Loads font files under the names that text styles use. */
export function useFontFiles(files: Readonly<Record<string, AssetSource>>): {
  loaded: boolean;
  error: Error | null;
} {
  const [loaded, error] = useFonts(files as Record<string, FontSource>);
  return { loaded, error };
}
