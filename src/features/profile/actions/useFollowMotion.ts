import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

type Change = () => void;

/**
 * The change between the buttons for a stranger and those for a follower. The follow itself waits for the end of the
 * movement, and is made exactly once, even when the member leaves on the way.
 */
export function useFollowMotion(followed: boolean) {
  /** How far a stranger's buttons are there, and how far a follower's are. */
  const [stranger] = useState(() => new Animated.Value(followed ? 0 : 1));
  const [follower] = useState(() => new Animated.Value(followed ? 1 : 0));
  const changeRef = useRef<Change | null>(null);

  useEffect(() => {
    // It may also have changed elsewhere.
    if (changeRef.current) return;
    stranger.setValue(followed ? 0 : 1);
    follower.setValue(followed ? 1 : 0);
  }, [followed, stranger, follower]);
  useEffect(() => () => makeChange(changeRef), []);

  const start = (change: Change, movements: Animated.CompositeAnimation[]) => {
    changeRef.current = change;
    if (isReducedMotion()) makeChange(changeRef);
    else Animated.parallel(movements).start(() => makeChange(changeRef));
  };

  return {
    stranger,
    follower,
    isMoving: () => changeRef.current !== null,
    follow: (change: Change) =>
      start(change, [fade(stranger, 0, { delay: 100, duration: 150 }), spring(follower, 60)]),
    unfollow: (change: Change) =>
      start(change, [
        // It swells a little before it goes.
        Animated.sequence([fade(follower, 1.05, { duration: 100 }), fade(follower, 0, { duration: 150 })]),
        spring(stranger, 80),
      ]),
  };
}

function makeChange(changeRef: RefObject<Change | null>) {
  const change = changeRef.current;
  changeRef.current = null;
  change?.();
}

function fade(
  value: Animated.Value,
  toValue: number,
  time: { readonly duration: number; readonly delay?: number },
) {
  return Animated.timing(value, { toValue, ...time, useNativeDriver: USE_NATIVE_DRIVER_IN_USE });
}

function spring(value: Animated.Value, delay: number) {
  return Animated.spring(value, {
    toValue: 1,
    delay,
    speed: 20,
    bounciness: 6,
    restSpeedThreshold: 0.1,
    restDisplacementThreshold: 0.1,
    useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
  });
}
