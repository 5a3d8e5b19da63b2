import type { ReactElement } from 'react';

export interface MenuTouchesProps {
  /** The scroll view itself. */
  readonly children: ReactElement;
}
