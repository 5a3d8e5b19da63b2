import type { NavigationState, PartialState } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { navigationRef } from '@/navigation/navigationRefs';

/** The longest time, and twice the longest way, from one tap of a double tap to the next. */
const SHIELD_MS = 300;
const SHIELD_SIZE = 80;

interface Touch {
  readonly pageX: number;
  readonly pageY: number;
  readonly time: number;
}

/**
 * When a tap leads to another screen, the second tap of an impatient thumb would reach what lies there. For a moment,
 * the place of the tap is covered.
 */
export function DoubleTapShield({ children }: { readonly children: ReactNode }) {
  const touchRef = useRef<Touch>(null);
  const [place, setPlace] = useState<{ readonly left: number; readonly top: number } | null>(null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let frontKey = getFrontKey(navigationRef.current?.getRootState());
    const endListening = navigationRef.current?.addListener('state', ({ data }) => {
      const key = getFrontKey(data.state);
      const touch = touchRef.current;
      if (key === frontKey) return;
      frontKey = key;
      if (!touch || Date.now() - touch.time > 2 * SHIELD_MS) return;

      setPlace({ left: touch.pageX - SHIELD_SIZE / 2, top: touch.pageY - SHIELD_SIZE / 2 });
      clearTimeout(timer);
      timer = setTimeout(() => setPlace(null), SHIELD_MS);
    });
    return () => {
      endListening?.();
      clearTimeout(timer);
    };
  }, []);

  function noteTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    touchRef.current = { pageX, pageY, time: Date.now() };
    return false; // only a look
  }

  return (
    <View onStartShouldSetResponderCapture={noteTouch} style={styles.screens}>
      {children}
      {place ? <View style={[styles.shield, place]} /> : null}
    </View>
  );
}

/** The screen in front. All tabs are one: the member may be quick with them. */
function getFrontKey(state: NavigationState | PartialState<NavigationState> | undefined): string | undefined {
  if (!state || state.type === 'tab') return undefined;
  const route = state.routes[state.index ?? state.routes.length - 1];
  return getFrontKey(route?.state) ?? route?.key;
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  shield: { position: 'absolute', width: SHIELD_SIZE, height: SHIELD_SIZE },
});
