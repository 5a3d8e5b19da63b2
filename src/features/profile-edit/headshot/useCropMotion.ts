import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import { computeScale, computeTranslation, type CropPosition, type CropSetting } from './cropping';

const SLIDE = { duration: 180 };

/** Where the picture lies behind the frame. It follows the fingers and never leaves a gap for long. */
export function useCropMotion(setting: CropSetting | null) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** What the picture was like when the fingers came. */
  const lastScale = useSharedValue(1);
  const lastPlace = useSharedValue({ x: 0, y: 0 });

  const onPan = ({ dx, dy }: { readonly dx: number; readonly dy: number }) => {
    'worklet';
    if (!setting) return;
    const from = lastPlace.get();
    const next = computeTranslation(setting, { scale: scale.get(), x: from.x + dx, y: from.y + dy });
    x.set(next.x);
    y.set(next.y);
  };
  const onPanEnd = () => {
    'worklet';
    lastPlace.set({ x: x.get(), y: y.get() });
  };
  const onPinch = (factor: number) => {
    'worklet';
    if (setting) scale.set(computeScale(setting, lastScale.get(), factor));
  };
  const onPinchEnd = () => {
    'worklet';
    if (!setting) return;
    const now = { scale: scale.get(), x: x.get(), y: y.get() };
    const next = computeTranslation(setting, now);
    if (next.x !== now.x) x.set(withTiming(next.x, SLIDE));
    if (next.y !== now.y) y.set(withTiming(next.y, SLIDE));
    lastScale.set(next.scale);
    lastPlace.set({ x: next.x, y: next.y });
  };

  return {
    scale,
    x,
    y,
    handlers: { onPan, onPanEnd, onPinch, onPinchEnd },
    /** The fingers' thread knows it; nobody is held up by the question. */
    askPosition: (onAnswer: (position: CropPosition) => void) =>
      scheduleOnUI(() => {
        'worklet';
        scheduleOnRN(onAnswer, { scale: scale.get(), x: x.get(), y: y.get() });
      }),
    centre: (newScale?: number) => {
      if (newScale) scale.set(newScale);
      x.set(0);
      y.set(0);
      lastPlace.set({ x: 0, y: 0 });
    },
  };
}
