import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Missing from the toolkit's own list of types. */
const WINDOW_CHANGE = 'windowStateChange' as 'focus';

/** A screen reader starts at the beginning of a screen that opens, as it does in a new window. */
export function useScreenFocus(ref: RefObject<View | null>, isInFront: boolean) {
  const hasOpenedRef = useRef(false);
  useEffect(() => {
    if (!isInFront || hasOpenedRef.current || !ref.current) return;
    hasOpenedRef.current = true;
    AccessibilityInfo.sendAccessibilityEvent(ref.current, WINDOW_CHANGE);
  }, [ref, isInFront]);
}
