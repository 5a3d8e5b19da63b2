import { useEffect, useEffectEvent } from 'react';

import { subscribeToOpening } from '@/core/push/reconnect';
import { onNetworkReturn } from '@/platform/network';

import { useAppStateReactivateListener } from './useAppStateReactivateListener';

/** Runs `callback` when the member comes back to the app, and when the network does: much may have happened. */
export function useCatchUp(callback: () => void, isOn = true) {
  const catchUp = useEffectEvent(callback);
  useAppStateReactivateListener(() => {
    if (isOn) callback();
  });
  useEffect(() => {
    if (!isOn) return undefined;
    const ends = [
      onNetworkReturn(() => catchUp()),
      subscribeToOpening((isAgain) => {
        if (isAgain) catchUp();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, [isOn]);
}
