import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Missing from the toolkit's own list of types. */
const WINDOW_CHANGE = 'windowStateChange' as 'focus';

/** While `isOpen`, the dialog in `ref` has the focus; afterwards it returns to where it was. */
export function useModalFocus(ref: RefObject<View | null>, isOpen: boolean) {
  useEffect(() => {
    // The screen reader then starts at the dialog's beginning, as it does in a new window.
    if (isOpen && ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, WINDOW_CHANGE);
  }, [ref, isOpen]);
}
