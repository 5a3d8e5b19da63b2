import type { MenuTouchesProps } from './MenuTouches.types';

/** A browser finds what lies under a finger, wherever it stands. */
export function MenuTouches({ children }: MenuTouchesProps) {
  return children;
}
