import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { FastImage } from './FastImage';

const SETTLE = { duration: 180 };
const DOUBLE_TAP_SCALE = 2.5;

interface ImageZoomProps {
  readonly uri: string;
  readonly width: number;
  readonly height: number;
  readonly resizeMode?: 'contain' | 'cover';
  readonly accessibilityLabel?: string;
  readonly minScale?: number;
  readonly maxScale?: number;
  /** `false` leaves two quick taps to the views around the picture. */
  readonly zoomOnDoubleTap?: boolean;
  /** Which way the list around the picture scrolls; up and down unless said otherwise. */
  readonly listAxis?: 'x' | 'y';
  readonly onLoad?: () => void;
  readonly onError?: () => void;
  readonly onInteractionStart?: () => void;
  readonly onInteractionEnd?: () => void;
}

const clamp = (value: number, min: number, max: number) => {
  'worklet';
  return Math.min(max, Math.max(min, value));
};

/** A picture to look into: pinch or tap twice to enlarge it, drag to move around in it. */
export function ImageZoom(props: ImageZoomProps) {
  const { uri, width, height, resizeMode = 'contain', accessibilityLabel } = props;
  const {
    minScale = 1,
    maxScale = 5,
    zoomOnDoubleTap = true,
    listAxis = 'y',
    onLoad,
    onError,
    onInteractionStart,
    onInteractionEnd,
  } = props;
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });
  const fingers = useSharedValue(0);
  const [isEnlarged, setIsEnlarged] = useState(false);

  const begin = () => {
    'worklet';
    start.set({ scale: scale.get(), x: x.get(), y: y.get() });
    fingers.set(fingers.get() + 1);
    if (fingers.get() === 1 && onInteractionStart) scheduleOnRN(onInteractionStart);
  };
  const moveTo = (nextScale: number, nextX: number, nextY: number) => {
    'worklet';
    // The enlarged picture never leaves a gap at the frame's edge.
    const roomX = ((nextScale - 1) * width) / 2;
    const roomY = ((nextScale - 1) * height) / 2;
    scale.set(nextScale);
    x.set(clamp(nextX, -roomX, roomX));
    y.set(clamp(nextY, -roomY, roomY));
  };
  const end = () => {
    'worklet';
    fingers.set(Math.max(0, fingers.get() - 1));
    scheduleOnRN(setIsEnlarged, scale.get() > 1.01);
    if (fingers.get() === 0 && onInteractionEnd) scheduleOnRN(onInteractionEnd);
  };

  const pinch = Gesture.Pinch()
    .onStart(begin)
    .onUpdate((event) => {
      const from = start.get();
      const nextScale = clamp(from.scale * event.scale, minScale, maxScale);
      // What lies under the fingers stays under them.
      const grown = 1 - nextScale / from.scale;
      moveTo(
        nextScale,
        from.x + (event.focalX - width / 2 - from.x) * grown,
        from.y + (event.focalY - height / 2 - from.y) * grown,
      );
    })
    .onEnd(end);

  const pan = Gesture.Pan()
    .averageTouches(true)
    .manualActivation(true)
    .onTouchesMove((event, manager) => {
      // At its own size the picture leaves swipes to the list around it.
      if (scale.get() > 1.01) manager.activate();
      else if (event.numberOfTouches < 2) manager.fail();
    })
    .onStart(begin)
    .onUpdate((event) => {
      const from = start.get();
      moveTo(scale.get(), from.x + event.translationX, from.y + event.translationY);
    })
    .onEnd(end);

  const doubleTap = Gesture.Tap()
    .enabled(zoomOnDoubleTap)
    .numberOfTaps(2)
    .onEnd((event) => {
      const nextScale = scale.get() > 1.01 ? 1 : clamp(DOUBLE_TAP_SCALE, minScale, maxScale);
      scheduleOnRN(setIsEnlarged, nextScale > 1);
      // The place that was tapped stays where it is.
      scale.set(withTiming(nextScale, SETTLE));
      x.set(withTiming((width / 2 - event.x) * (nextScale - 1), SETTLE));
      y.set(withTiming((height / 2 - event.y) * (nextScale - 1), SETTLE));
    });

  const imageStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector
      gesture={Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan))}
      // A browser has to know beforehand whose a swipe will be.
      touchAction={isEnlarged ? 'none' : `pan-${listAxis}`}
    >
      <Animated.View collapsable={false} style={[styles.frame, { width, height }]}>
        <Animated.View style={imageStyle}>
          <FastImage
            accessibilityLabel={accessibilityLabel}
            height={height}
            onError={onError}
            onLoad={onLoad}
            resizeMode={resizeMode}
            sourceUrl={uri}
            width={width}
          />
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
