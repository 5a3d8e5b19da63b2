import { useEffect, useLayoutEffect, useState } from 'react';

import { onAppState } from '@/platform/appState';

import { createAutosave } from './autosave';

/** Saves what is typed a moment after the last key, and at once when the field or the app goes away. */
export function useAutosave(save: (text: string) => Promise<void>) {
  const [autosave] = useState(createAutosave);
  useLayoutEffect(() => autosave.setSave(save), [autosave, save]);

  useEffect(() => {
    const endAppState = onAppState((state) => {
      if (state !== 'active') void autosave.finish();
    });
    return () => {
      endAppState();
      void autosave.finish();
    };
  }, [autosave]);

  return autosave;
}
