import { useEffect, useEffectEvent } from 'react';

import { subscribeToReconnect } from '@/core/push/reconnect';

import { useAppStateReactivateListener } from './useAppStateReactivateListener';

/** Runs `callback` when the member comes back to the app, and when the connection does: much may have happened. */
export function useCatchUp(callback: () => void) {
  const catchUp = useEffectEvent(callback);
  useAppStateReactivateListener(callback);
  useEffect(() => subscribeToReconnect(() => catchUp()), []);
}
