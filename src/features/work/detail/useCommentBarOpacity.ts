import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

/** Fades the bar in under each newly focused work, and away while the member zooms. */
export function useCommentBarOpacity(focusedSlug: string) {
  const [bar] = useState(createBar);
  const lastSlugRef = useRef(focusedSlug);

  useEffect(() => {
    if (lastSlugRef.current === focusedSlug) return;
    lastSlugRef.current = focusedSlug;
    bar.appear();
  }, [focusedSlug, bar]);

  return bar;
}

function createBar() {
  const opacity = new Animated.Value(1);
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(opacity, {
      toValue,
      duration: isReducedMotion() ? 0 : duration,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    }).start();

  return {
    opacity,
    appear: () => {
      opacity.setValue(0);
      fadeTo(1, 350);
    },
    show: () => fadeTo(1, 300),
    hide: () => fadeTo(0, 100),
  };
}
