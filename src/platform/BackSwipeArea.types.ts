import type { ReactElement } from 'react';

export interface BackSwipeAreaProps {
  /** How far the finger has to come. */
  readonly distance: number;
  readonly onBack: () => void;
  /** One view of the toolkit. */
  readonly children: ReactElement;
}
