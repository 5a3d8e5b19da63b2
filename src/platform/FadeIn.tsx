import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import type { FadeInProps } from './FadeIn.types';
import { FADE_IN_DURATION } from './fadeInDuration';
import { isReducedMotion } from './motion';

/** Lets its content appear when it is first drawn, without drawing it again: long lists are full of these. */
export function FadeIn({ style, children }: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(isReducedMotion() ? 1 : 0));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: FADE_IN_DURATION, useNativeDriver: true });
    fade.start();
    return () => fade.stop();
  }, [opacity]);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
