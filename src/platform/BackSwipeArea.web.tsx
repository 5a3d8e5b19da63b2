import type { BackSwipeAreaProps } from './BackSwipeArea.types';

/** A browser has its own ways back. */
export function BackSwipeArea({ children }: BackSwipeAreaProps) {
  return children;
}
