import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

interface ReceivedAnimations {
  readonly headline: Animated.Value;
  /** Moves the headline up, and shows the link below it. */
  readonly rise: Animated.Value;
  readonly nextStep: Animated.Value;
}

/** Plays the three parts one after the other; gives its end. */
export function playReceived({ headline, rise, nextStep }: ReceivedAnimations): () => void {
  const play = Animated.sequence([
    Animated.delay(isReducedMotion() ? 0 : 500),
    show(headline),
    Animated.delay(1000),
    show(rise),
    show(nextStep),
  ]);
  play.start();
  return () => play.stop();
}

export function fadeIn(value: Animated.Value) {
  value.setValue(0);
  show(value).start();
}

const show = (value: Animated.Value) =>
  Animated.timing(value, {
    toValue: 1,
    duration: isReducedMotion() ? 0 : 400,
    useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
  });
