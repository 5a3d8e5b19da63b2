import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

/** The longest time, and twice the longest way, from one tap of a double tap to the next. */
const SHIELD_MS = 300;
const SHIELD_SIZE = 80;
/** A busy phone takes this long from a tap to what it leads to; later changes have nothing to do with it. */
const SLOWEST_CHANGE_MS = 1500;

interface Touch {
  readonly pageX: number;
  readonly pageY: number;
  readonly time: number;
}

const ShieldContext = createContext<() => void>(() => {});

/**
 * Gives what to call when something else comes to lie under the finger, such as another screen. The second tap of an
 * impatient thumb would reach that: for a moment, the place of the last tap is covered.
 */
export function useDoubleTapShield(): () => void {
  return use(ShieldContext);
}

/** Stands once, around all that can be pressed. */
export function DoubleTapShield({ children }: { readonly children: ReactNode }) {
  const touchRef = useRef<Touch>(null);
  const [place, setPlace] = useState<{ readonly left: number; readonly top: number } | null>(null);

  const [cover] = useState(() => () => {
    const touch = touchRef.current;
    if (!touch || Date.now() - touch.time > SLOWEST_CHANGE_MS) return;
    setPlace({ left: touch.pageX - SHIELD_SIZE / 2, top: touch.pageY - SHIELD_SIZE / 2 });
  });
  // The time counts from when the change is drawn, however long that took.
  useEffect(() => {
    if (!place) return undefined;
    const timer = setTimeout(() => setPlace(null), SHIELD_MS);
    return () => clearTimeout(timer);
  }, [place]);

  function noteTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    touchRef.current = { pageX, pageY, time: Date.now() };
    return false; // only a look
  }

  /** Some tap three times, and more. */
  function takeTap() {
    cover();
    return true;
  }

  return (
    <ShieldContext value={cover}>
      <View onStartShouldSetResponderCapture={noteTouch} style={styles.area}>
        {children}
        {place ? <View onStartShouldSetResponder={takeTap} style={[styles.shield, place]} /> : null}
      </View>
    </ShieldContext>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  shield: { position: 'absolute', width: SHIELD_SIZE, height: SHIELD_SIZE },
});
