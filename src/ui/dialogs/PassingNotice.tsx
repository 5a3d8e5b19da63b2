import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ignoreDragClick } from '@/platform/dragClick';
import { useReducedMotion } from '@/platform/motion';

import { useLateHandler } from './useLateHandler';

const DROP = 20;
const SWIPE_VELOCITY = 200;
/** How far a swipe carries it. */
const AWAY = { top: 200, bottom: 400 };
/** Lively on the way in. */
const APPEAR_SPRING = { stiffness: 342, damping: 19.5, mass: 1 };
/** Ends as soon as nothing is left to be seen. */
const HIDE_SPRING = { ...APPEAR_SPRING, overshootClamping: true, energyThreshold: 0.01 };

interface PassingNoticeProps {
  /** How long it stays, in milliseconds; without it, until the member sends it away. */
  readonly duration?: number;
  /** Where it comes from, and leaves to. */
  readonly side?: 'top' | 'bottom';
  readonly delay?: number;
  /** Called once it has gone. */
  readonly onRemove: () => void;
  readonly style?: StyleProp<ViewStyle>;
  /** Gets what sends the notice away. */
  readonly children: (hide: () => void) => ReactNode;
}

/** Something over the screen that leaves by itself, or by a swipe back to where it came from. */
export function PassingNotice(props: PassingNoticeProps) {
  const { duration, side = 'top', delay = 0, onRemove, style, children } = props;
  const inwards = side === 'top' ? 1 : -1;
  const reduceMotion = useReducedMotion() ? ReduceMotion.Always : ReduceMotion.Never;
  const shown = useSharedValue(0);
  const offset = useSharedValue(0);
  const dragStart = useSharedValue(0);
  const isHiding = useSharedValue(false);
  const remove = useLateHandler(onRemove);

  const hide = () => {
    'worklet';
    if (isHiding.get()) return;
    isHiding.set(true);
    shown.set(withSpring(0, { ...HIDE_SPRING, reduceMotion }, () => scheduleOnRN(remove)));
  };
  const appear = useEffectEvent(() => {
    shown.set(withDelay(delay, withSpring(1, { ...APPEAR_SPRING, reduceMotion })));
    return duration === undefined ? undefined : setTimeout(hide, delay + duration);
  });
  useEffect(() => {
    const timer = appear();
    return () => clearTimeout(timer);
  }, []);

  const drag = Gesture.Pan()
    .activeOffsetY([-5, 5])
    .onStart(() => {
      'worklet';
      dragStart.set(offset.get());
    })
    .onUpdate(({ translationY }) => {
      'worklet';
      offset.set(dragStart.get() + inwards * Math.min(DROP, inwards * translationY));
    })
    .onEnd(({ velocityY }) => {
      'worklet';
      scheduleOnRN(ignoreDragClick);
      if (-inwards * velocityY > SWIPE_VELOCITY)
        offset.set(
          withSpring(-inwards * AWAY[side], { ...HIDE_SPRING, velocity: velocityY, reduceMotion }, hide),
        );
      else offset.set(withSpring(0, { reduceMotion }));
    });
  const fling = Gesture.Fling()
    .direction(side === 'top' ? Directions.UP : Directions.DOWN)
    .onEnd(() => {
      'worklet';
      hide();
    });

  const motion = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: offset.get() - inwards * DROP * (1 - shown.get()) }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(drag, fling)}>
      <Animated.View style={[style, motion]}>{children(hide)}</Animated.View>
    </GestureDetector>
  );
}
