import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  ReduceMotion,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ignoreDragClick } from '@/platform/dragClick';
import { useReducedMotion } from '@/platform/motion';
import type { SheetDrag } from '@/platform/SheetScrollDetector.types';

const SETTLE_MS = 300;
const LONGEST_CLOSE_MS = 240;
const SHORTEST_CLOSE_MS = 80;
/** How far ahead, in seconds, a release is judged: a short fling closes as surely as a long drag. */
const FLING_AHEAD = 0.15;

interface SheetMotionOptions {
  readonly startHeight: number;
  /** How much of the area below the sheet the keyboard takes. */
  readonly coveredHeight: number;
  /** The sheet begins to leave, whoever asked for it. */
  readonly onLeave: () => void;
  readonly onGone: () => void;
}

/** The movement of a sheet: it follows the finger, and settles open or leaves when let go. */
export function useSheetMotion({ startHeight, coveredHeight, onLeave, onGone }: SheetMotionOptions) {
  const height = useSharedValue(startHeight);
  const offset = useSharedValue(startHeight);
  const scrolled = useSharedValue(0);
  const isDragged = useSharedValue(false);
  const isLeaving = useSharedValue(false);
  const reduceMotion = useReducedMotion() ? ReduceMotion.Always : ReduceMotion.Never;

  const settle = (velocity: number) => {
    'worklet';
    const spring = { duration: SETTLE_MS, dampingRatio: 1, overshootClamping: true, reduceMotion, velocity };
    offset.set(withSpring(0, spring));
  };

  const leave = (velocity: number) => {
    'worklet';
    if (isLeaving.get()) return;
    isLeaving.set(true);
    scheduleOnRN(onLeave);
    // Starts as fast as the finger let go, and slows down towards the end.
    const end = height.get() + coveredHeight;
    const distance = Math.max(0, end - offset.get());
    const time = velocity > 0 ? (2000 * distance) / velocity : LONGEST_CLOSE_MS;
    const duration = Math.min(LONGEST_CLOSE_MS, Math.max(SHORTEST_CLOSE_MS, time));
    const timing = { duration, easing: Easing.out(Easing.quad), reduceMotion };
    offset.set(withTiming(end, timing, () => scheduleOnRN(onGone)));
  };

  const pan = Gesture.Pan()
    .activeOffsetY([-8, 8])
    .failOffsetX([-24, 24])
    .onChange(({ changeY }) => {
      'worklet';
      if (isLeaving.get() || scrolled.get() > 0) return;
      isDragged.set(true);
      offset.set(Math.max(0, offset.get() + changeY));
    })
    .onEnd(({ velocityY }, isComplete) => {
      'worklet';
      if (!isDragged.get() || isLeaving.get()) return;
      scheduleOnRN(ignoreDragClick);
      const velocity = isComplete ? velocityY : 0;
      if (offset.get() + velocity * FLING_AHEAD > height.get() / 2) leave(velocity);
      else settle(velocity);
    })
    .onFinalize(() => {
      'worklet';
      isDragged.set(false);
    });

  /** -1 while the sheet is out of sight, 0 while it is open. */
  const animatedIndex = useDerivedValue(() => -offset.get() / Math.max(1, height.get()));
  const drag: SheetDrag = { pan, offset, scrolled };
  const open = (fromHeight: number) => {
    height.set(fromHeight);
    offset.set(fromHeight);
    settle(0);
  };

  return { animatedIndex, drag, leave, open, setHeight: (value: number) => height.set(value) };
}
