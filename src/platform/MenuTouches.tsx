import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { MenuTouchesProps } from './MenuTouches.types';

/**
 * Lets a menu scroll that hangs out of the views around it, or stands in content that scrolls too. By itself, Android
 * hands a moving finger down from view to view, each within its bounds, and the outermost that scrolls takes it.
 */
export function MenuTouches({ children }: MenuTouchesProps) {
  const scroll = Gesture.Native().shouldCancelWhenOutside(false).disallowInterruption(true);
  return <GestureDetector gesture={scroll}>{children}</GestureDetector>;
}
