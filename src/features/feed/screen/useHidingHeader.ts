import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { getLastNavigationType } from '@/navigation/router';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

/** Near its top the feed keeps its header. */
const HIDE_BELOW = 380;
const DURATION = 200;

export type HidingHeader = ReturnType<typeof createHidingHeader>;

/** The header makes room while the member scrolls down, and is back with the first move up. */
export function useHidingHeader(): HidingHeader {
  const [header] = useState(() => createHidingHeader(getLastNavigationType() === 'pop'));
  return header;
}

function createHidingHeader(isOverPictures: boolean) {
  /** 0 while it shows, 1 when it is gone. */
  const hidden = new Animated.Value(0);
  /** The veil that keeps it legible over pictures. */
  const backdropOpacity = new Animated.Value(isOverPictures ? 1 : 0);
  let isHiding = false;
  let hasBackdrop = isOverPictures;
  let lastOffset = 0;

  return {
    hidden,
    backdropOpacity,
    getOffset: () => lastOffset,
    show: () => animate(hidden, (isHiding = false)),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      const isDown = y > lastOffset;
      if (isDown && y > HIDE_BELOW && !isHiding) animate(hidden, (isHiding = true));
      else if (y < lastOffset && isHiding) animate(hidden, (isHiding = false));
      if (y > 0 !== hasBackdrop) animate(backdropOpacity, (hasBackdrop = y > 0));
      lastOffset = y;
    },
  };
}

function animate(value: Animated.Value, isOn: boolean) {
  Animated.timing(value, {
    toValue: isOn ? 1 : 0,
    duration: isReducedMotion() ? 0 : DURATION,
    useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
  }).start();
}
