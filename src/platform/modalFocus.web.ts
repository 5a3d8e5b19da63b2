import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

export function useModalFocus(ref: RefObject<View | null>, isOpen: boolean) {
  useLayoutEffect(() => {
    const dialog = ref.current as unknown as HTMLElement | null;
    const before = document.activeElement;
    if (!isOpen || !dialog) return undefined;

    if (!dialog.contains(before)) dialog.focus({ preventScroll: true });
    return () => {
      // What lies below takes the focus only once it is no longer inert.
      setTimeout(() => {
        const current = document.activeElement;
        const isFree = !current || current === document.body || dialog.contains(current);
        if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
      });
    };
  }, [ref, isOpen]);
}
