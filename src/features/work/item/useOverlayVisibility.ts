import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE } from '@/platform/nativeDriver';

const FOCUS_MS = 150;
const HIDE_MS = 100;
const SHOW_MS = 300;

function fade(value: Animated.Value, toValue: 0 | 1, duration: number) {
  return Animated.timing(value, {
    toValue,
    duration: isReducedMotion() ? 0 : duration,
    useNativeDriver: USE_NATIVE_DRIVER_IN_USE,
  });
}

interface OverlayOptions {
  readonly focused: boolean;
  readonly onZoomStart?: () => void;
  readonly onZoomEnd?: () => void;
}

/** What lies over a work's picture: it shows on the work in focus, unless the member wants to see all of the picture. */
export function useOverlayVisibility({ focused, onZoomStart, onZoomEnd }: OverlayOptions) {
  const [focus] = useState(() => new Animated.Value(focused ? 1 : 0));
  const [overlay] = useState(() => new Animated.Value(1));
  const [opacity] = useState(() => Animated.multiply(focus, overlay));
  const [isHidden, setIsHidden] = useState(false);
  const wasTapped = useRef(false);

  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return undefined;
    }
    const animation = fade(focus, focused ? 1 : 0, FOCUS_MS);
    animation.start();
    return () => animation.stop();
  }, [focus, focused]);

  const hide = () => {
    setIsHidden(true);
    fade(overlay, 0, HIDE_MS).start();
    onZoomStart?.();
  };
  const show = () => {
    setIsHidden(false);
    fade(overlay, 1, SHOW_MS).start();
    onZoomEnd?.();
  };
  const toggle = () => {
    if (wasTapped.current) show();
    else hide();
    wasTapped.current = !wasTapped.current;
  };

  return { focus, opacity, isHidden, hide, show, toggle };
}
