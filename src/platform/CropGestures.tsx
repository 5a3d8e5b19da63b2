import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { CropGesturesProps } from './CropGestures.types';

/** One finger moves what lies below, two enlarge it. */
export function CropGestures(props: CropGesturesProps) {
  const { enabled, onPan, onPanEnd, onPinch, onPinchEnd, children } = props;

  const pan = Gesture.Pan()
    .enabled(enabled)
    .maxPointers(1)
    .onUpdate(({ translationX, translationY }) => {
      'worklet';
      onPan({ dx: translationX, dy: translationY });
    })
    .onEnd(() => {
      'worklet';
      onPanEnd();
    });
  const pinch = Gesture.Pinch()
    .enabled(enabled)
    .onUpdate(({ scale }) => {
      'worklet';
      onPinch(scale);
    })
    .onEnd(() => {
      'worklet';
      onPinchEnd();
    });

  return <GestureDetector gesture={Gesture.Simultaneous(pan, pinch)}>{children}</GestureDetector>;
}
