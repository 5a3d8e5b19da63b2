import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Directions, Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { t } from '@/core/texts/translations';
import { ignoreDragClick } from '@/platform/dragClick';
import { useReducedMotion } from '@/platform/motion';
import { getTransparentColor, lightColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

import { useLateHandler } from './useLateHandler';

const DROP = 20;
const SWIPE_VELOCITY = -200;
const AWAY = -200;
/** Lively on the way in. */
const APPEAR_SPRING = { stiffness: 342, damping: 19.5, mass: 1 };
/** Ends as soon as nothing is left to be seen. */
const HIDE_SPRING = { ...APPEAR_SPRING, overshootClamping: true, energyThreshold: 0.01 };

export interface ActionFeedbackItemProps {
  readonly id: string;
  readonly color: string;
  readonly bg: string;
  readonly message: ReactNode;
  /** How long it stays, in milliseconds. */
  readonly duration: number;
  readonly onRemove: (id: string) => void;
  readonly onUndo?: (id: string) => unknown;
}

/** A short message that leaves by itself, or by a swipe up. */
export function ActionFeedbackItem(props: ActionFeedbackItemProps) {
  const { id, color, bg, message, duration, onRemove, onUndo } = props;
  const reduceMotion = useReducedMotion() ? ReduceMotion.Always : ReduceMotion.Never;
  const shown = useSharedValue(0);
  const offset = useSharedValue(0);
  const dragStart = useSharedValue(0);
  const isHiding = useSharedValue(false);
  const remove = useLateHandler(() => onRemove(id));

  const hide = () => {
    'worklet';
    if (isHiding.get()) return;
    isHiding.set(true);
    shown.set(withSpring(0, { ...HIDE_SPRING, reduceMotion }, () => scheduleOnRN(remove)));
  };
  const appear = useEffectEvent(() => {
    shown.set(withSpring(1, { ...APPEAR_SPRING, reduceMotion }));
    return setTimeout(hide, duration);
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
      offset.set(dragStart.get() + Math.min(DROP, translationY));
    })
    .onEnd(({ velocityY }) => {
      'worklet';
      scheduleOnRN(ignoreDragClick);
      if (velocityY < SWIPE_VELOCITY)
        offset.set(withSpring(AWAY, { ...HIDE_SPRING, velocity: velocityY, reduceMotion }, hide));
      else offset.set(withSpring(0, { reduceMotion }));
    });
  const fling = Gesture.Fling()
    .direction(Directions.UP)
    .onEnd(() => {
      'worklet';
      hide();
    });

  const style = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: offset.get() - DROP * (1 - shown.get()) }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(drag, fling)}>
      <Animated.View style={[styles.toast, { backgroundColor: bg }, style]}>
        <View style={styles.content}>
          {typeof message === 'string' ? (
            <Text color={color} lineHeight={1.3} size={14} style={styles.message} weight={500}>
              {message}
            </Text>
          ) : (
            message
          )}
          {onUndo ? (
            <Pressable
              accessibilityRole="button"
              hitSlop={14}
              onPress={() => {
                hide();
                void onUndo(id);
              }}
              style={styles.undo}
            >
              <Text color={color} size={14} textDecoration="underline" weight={600}>
                {t('undo')}
              </Text>
            </Pressable>
          ) : null}
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  toast: {
    maxWidth: 400,
    minHeight: 48,
    padding: 12,
    borderRadius: 28,
    justifyContent: 'center',
    boxShadow: [
      { offsetX: 0, offsetY: 15, blurRadius: 15, color: getTransparentColor(lightColors.invertedBg, 26) },
    ],
  },
  content: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 6 },
  message: { flexShrink: 1 },
  undo: { marginLeft: 10 },
});
