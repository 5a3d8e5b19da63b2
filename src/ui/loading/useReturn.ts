import { useState } from 'react';

import { useIsFocused, useRefocused } from '@/navigation/focus';

import { useCatchUp } from './useCatchUp';

/** Runs `callback` whenever the member is back: on the screen, or with it in the app or on the network. */
export function useReturn(callback: () => void) {
  const isFocused = useIsFocused();
  const [wasInFront, setWasInFront] = useState(isFocused);
  if (isFocused && !wasInFront) setWasInFront(true);
  useRefocused(callback);
  // Until its first visit, which is no return, a screen that loaded beneath others keeps up by itself.
  useCatchUp(callback, isFocused || !wasInFront);
}
