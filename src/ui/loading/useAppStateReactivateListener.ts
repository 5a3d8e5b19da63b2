import { useEffect, useEffectEvent } from 'react';

import { getAppState, onAppState } from '@/platform/appState';

/** Runs `callback` each time the member comes back to the app. */
export function useAppStateReactivateListener(callback: () => void) {
  const onReturn = useEffectEvent(callback);

  useEffect(() => {
    let wasInBackground = getAppState() === 'background';
    return onAppState((state) => {
      if (state === 'active' && wasInBackground) onReturn();
      if (state !== 'inactive') wasInBackground = state === 'background';
    });
  }, []);
}
