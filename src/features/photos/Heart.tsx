import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

interface HeartProps {
  readonly loved: boolean;
  /** How the heart of a loved work looks, and that of any other. */
  readonly on: ReactNode;
  readonly off: ReactNode;
  /** How large it gets for a moment when the member gives it. */
  readonly toScale?: number;
}

/** One of two hearts. The one that the member gives pops. */
export function Heart({ loved, on, off, toScale = 1.3 }: HeartProps) {
  // A heart that was there from the start is no news.
  const [isNews, setIsNews] = useState(!loved);
  if (!loved && !isNews) setIsNews(true);

  if (!loved) return off;
  return isNews ? <Pop toScale={toScale}>{on}</Pop> : on;
}

function Pop({ toScale, children }: { readonly toScale: number; readonly children: ReactNode }) {
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (isReducedMotion()) return undefined;
    const useNativeDriver = USE_NATIVE_DRIVER_IN_USE;
    const pop = Animated.sequence([
      Animated.timing(scale, { toValue: toScale, duration: 100, useNativeDriver }),
      Animated.spring(scale, { toValue: 1, bounciness: 12, speed: 12, useNativeDriver }),
    ]);
    pop.start();
    return () => pop.stop();
  }, [scale, toScale]);

  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}
