import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { LoveOutlineIcon } from '@/ui/icons/LoveOutlineIcon';
import { darkColors } from '@/ui/theme/palette';

import { LoveGradientIcon } from './LoveGradientIcon';

interface LoveIconProps {
  readonly size: number;
  readonly loved: boolean;
  readonly offColor?: string;
  /** How large the heart gets for a moment when the member gives it. */
  readonly toScale?: number;
}

/** Whether the member loves a work. */
export function LoveIcon({ size, loved, offColor = darkColors.fg, toScale = 1.3 }: LoveIconProps) {
  // A heart that was there from the start is no news.
  const [isNews, setIsNews] = useState(!loved);
  if (!loved && !isNews) setIsNews(true);

  if (!loved) return <LoveOutlineIcon color={offColor} size={size} />;
  const heart = <LoveGradientIcon size={size} />;
  return isNews ? <Pop toScale={toScale}>{heart}</Pop> : heart;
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
