import { use, useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';
import { darkColors } from '@/ui/theme/palette';
import { ThemeContext } from '@/ui/theme/themes';

const FADE_DURATION = 1000;

interface SpinnerProps {
  readonly color?: string;
  /** Milliseconds before it starts to show, so that a quick load shows none. */
  readonly timeout?: number;
  /** Has no effect: every spinner has the platform's size and pace. */
  readonly size?: number;
  readonly speed?: number;
}

export function Spinner2({ color, timeout }: SpinnerProps) {
  const theme = use(ThemeContext);
  const [opacity] = useState(() => new Animated.Value(timeout ? 0 : 1));

  useEffect(() => {
    opacity.setValue(timeout ? 0 : 1);
    if (!timeout) return undefined;

    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: isReducedMotion() ? 0 : FADE_DURATION,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
    });
    const timer = setTimeout(() => fade.start(), timeout);
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [opacity, timeout]);

  return (
    <Animated.View style={[styles.center, { opacity }]}>
      <ActivityIndicator
        accessibilityLabel={t('loading')}
        accessible
        color={color ?? (theme?.colors ?? darkColors).muted}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
