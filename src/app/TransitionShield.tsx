import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationRef } from './navigationRefs';

/** The longest time between the taps of a double tap. */
const SHIELD_MS = 300;

/**
 * Lies over the screens while they change: the second tap of an impatient thumb would otherwise reach the screen that
 * the first one opened, or went back to.
 */
export function TransitionShield() {
  const [isUp, setIsUp] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let frontKey = getFrontKey(navigationRef.current?.getRootState());
    const endListening = navigationRef.current?.addListener('state', ({ data }) => {
      const key = getFrontKey(data.state);
      if (key === frontKey) return;
      frontKey = key;
      setIsUp(true);
      clearTimeout(timer);
      timer = setTimeout(() => setIsUp(false), SHIELD_MS);
    });
    return () => {
      endListening?.();
      clearTimeout(timer);
    };
  }, []);

  return isUp ? <View style={StyleSheet.absoluteFill} /> : null;
}

/** The screen in front. All tabs are one: they change at once, and the member may be quick with them. */
function getFrontKey(state: NavigationState | PartialState<NavigationState> | undefined): string | undefined {
  if (!state || state.type === 'tab') return undefined;
  const route = state.routes[state.index ?? state.routes.length - 1];
  return getFrontKey(route?.state) ?? route?.key;
}
