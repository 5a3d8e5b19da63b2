import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** Whoever comes back to a screen by keyboard is where they left it. */
export function useScreenFocus(ref: RefObject<View | null>, isInFront: boolean) {
  const lastRef = useRef<EventTarget | null>(null);

  useEffect(() => {
    const screen = ref.current as unknown as HTMLElement;
    const remember = ({ target }: FocusEvent) => {
      lastRef.current = target;
    };
    screen.addEventListener('focusin', remember);
    return () => screen.removeEventListener('focusin', remember);
  }, [ref]);

  useEffect(() => {
    const last = lastRef.current;
    if (!isInFront || !(last instanceof HTMLElement)) return undefined;
    // It takes the focus only once it is no longer inert.
    const timer = setTimeout(() => {
      if (document.activeElement === document.body) last.focus({ preventScroll: true });
    });
    return () => clearTimeout(timer);
  }, [isInFront]);
}
