import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

const DEFAULT_AMOUNT = 5;
const DEFAULT_DURATION = 200;

interface SlideInProps {
  /** Where the content moves to: "up" rises into place. Without one it moves down. */
  readonly direction?: 'up' | 'down' | 'left' | 'right';
  /** How far it moves; 0 only fades. */
  readonly amount?: number;
  readonly duration?: number;
  readonly delay?: number;
  readonly spring?: boolean;
  /** `false` shows the content at once. */
  readonly active?: boolean;
  /** Holds the content back, unseen, until it is ready. */
  readonly paused?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly pointerEvents?: ViewStyle['pointerEvents'];
  readonly children?: ReactNode;
}

/** Fades its content in while it slides a little way into place. */
export function SlideIn(props: SlideInProps) {
  const {
    direction,
    amount = DEFAULT_AMOUNT,
    delay,
    spring,
    active,
    paused,
    pointerEvents,
    children,
  } = props;
  const duration = props.duration || DEFAULT_DURATION;
  const isActive = active !== false;
  const [opacity] = useState(() => new Animated.Value(0));
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isActive || paused) return undefined;

    const timing = {
      toValue: 1,
      useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
      duration: isReducedMotion() ? 0 : duration,
    };
    const entrance = Animated.parallel([
      Animated.timing(opacity, timing),
      spring && !isReducedMotion() ? Animated.spring(progress, timing) : Animated.timing(progress, timing),
    ]);
    if (!delay) {
      entrance.start();
      return () => entrance.stop();
    }
    const timer = setTimeout(() => entrance.start(), delay);
    return () => {
      clearTimeout(timer);
      entrance.stop();
    };
  }, [opacity, progress, duration, delay, spring, isActive, paused]);

  const startOffset = direction === 'up' || direction === 'left' ? amount : -amount;
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [startOffset, 0] });
  const isSideways = direction === 'left' || direction === 'right';

  return (
    <Animated.View
      style={[
        props.style,
        { pointerEvents },
        isActive && { opacity, transform: [isSideways ? { translateX: offset } : { translateY: offset }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
