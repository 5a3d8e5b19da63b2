import { useState } from 'react';

import { useIsFocused, useRefocused } from '@/navigation/focus';

import { useCatchUp } from './useCatchUp';

/** Runs `callback` whenever the member is back: on the screen, or with it in the app or on the network. */
export function useReturn(callback: () => void) {
  const isFocused = useIsFocused();
  const [wasInFront, setWasInFront] = useState(isFocused);
  if (isFocused && !wasInFront) setWasInFront(true);
  useRefocused(callback);
  // A screen that has only loaded beneath others gets no second load by its first visit.
  useCatchUp(callback, isFocused || !wasInFront);
}
