import { useEffect, useState } from 'react';

import type { AssetSource } from './assets.types';

interface FontState {
  readonly loaded: boolean;
  readonly error: Error | null;
}

export function useFontFiles(files: Readonly<Record<string, AssetSource>>): FontState {
  const [state, setState] = useState<FontState>({ loaded: false, error: null });
  const [firstFiles] = useState(files); // as on the phone, later ones are ignored

  useEffect(() => {
    Promise.all(Object.entries(firstFiles).map(loadFont)).then(
      () => setState({ loaded: true, error: null }),
      (error: Error) => setState({ loaded: false, error }),
    );
  }, [firstFiles]);

  return state;
}

async function loadFont([name, source]: [string, AssetSource]) {
  const url = typeof source === 'object' ? source.uri : source;
  document.fonts.add(await new FontFace(name, `url("${url}")`).load());
}
