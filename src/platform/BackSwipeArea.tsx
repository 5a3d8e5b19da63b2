import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { BackSwipeAreaProps } from './BackSwipeArea.types';

/** The finger moves sideways from here on; before, the content may still want to scroll. */
const START_DISTANCE = 20;
/** A quick flick needs no distance. */
const FLICK_VELOCITY = 800;

/** Hears a swipe to the right. Scrolling inside it goes on as before. */
export function BackSwipeArea({ distance, onBack, children }: BackSwipeAreaProps) {
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .maxPointers(1)
    .activeOffsetX(START_DISTANCE)
    .failOffsetX(-START_DISTANCE)
    .failOffsetY([-START_DISTANCE, START_DISTANCE])
    .onEnd(({ translationX, velocityX }) => {
      if (translationX >= distance || velocityX >= FLICK_VELOCITY) onBack();
    });
  return <GestureDetector gesture={swipe}>{children}</GestureDetector>;
}
