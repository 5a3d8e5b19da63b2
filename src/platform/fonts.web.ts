import { useEffect, useState } from 'react';

import type { AssetSource } from './assets.types';

interface FontState {
  readonly loaded: boolean;
  readonly error: Error | null;
}

export function useFontFiles(files: Readonly<Record<string, AssetSource>>): FontState {
  const [state, setState] = useState<FontState>({ loaded: false, error: null });
  // As on the phone, later files are ignored. There they are part of the app; here they are at least asked for early.
  const [loading] = useState(() => Promise.all(Object.entries(files).map(loadFont)));

  useEffect(() => {
    loading.then(
      () => setState({ loaded: true, error: null }),
      (error: Error) => setState({ loaded: false, error }),
    );
  }, [loading]);

  return state;
}

async function loadFont([name, source]: [string, AssetSource]) {
  const url = typeof source === 'object' ? source.uri : source;
  document.fonts.add(await new FontFace(name, `url("${url}")`).load());
}
