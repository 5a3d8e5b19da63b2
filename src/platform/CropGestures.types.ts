import type { ReactElement } from 'react';

/** On the phone the handlers are worklets: the picture keeps up with the fingers whatever the app is doing. */
export interface CropGesturesProps {
  readonly enabled: boolean;
  /** How far a single finger has come. A second one ends the move. */
  readonly onPan: (move: { readonly dx: number; readonly dy: number }) => void;
  readonly onPanEnd: () => void;
  /** How many times as far apart as at first two fingers are. */
  readonly onPinch: (factor: number) => void;
  readonly onPinchEnd: () => void;
  /** One view of the toolkit. */
  readonly children: ReactElement;
}
