import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

interface DoubleTapProps {
  /** Called once it is sure that no second tap follows. */
  readonly onSingleTap?: () => void;
  readonly onDoubleTap: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** Tells one tap from two. */
export function DoubleTap({ onSingleTap, onDoubleTap, style, children }: DoubleTapProps) {
  const twoTaps = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onStart(() => onDoubleTap());
  const oneTap = Gesture.Tap()
    .runOnJS(true)
    .onStart(() => onSingleTap?.());

  return (
    // In a browser, swipes go on scrolling.
    <GestureDetector gesture={Gesture.Exclusive(twoTaps, oneTap)} touchAction="pan-y">
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}
