import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** The smallest view that a finger could move. A file of its own, so that nothing loads before it is drawn. */
export function MovingView() {
  const offset = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <GestureDetector gesture={Gesture.Pan()}>
      <Animated.View style={[styles.hidden, style]} />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', pointerEvents: 'none' } });
