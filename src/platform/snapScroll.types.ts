import type { ScrollViewProps } from 'react-native';

interface SnapStop {
  /** Tells the stop from the others when they move. */
  readonly id: string;
  /** How far the content is scrolled there. */
  readonly offset: number;
}

/** The way that the scroll view goes; down unless said otherwise. */
type SnapAxis = 'x' | 'y';

export interface SnapStopsProps {
  readonly stops: readonly SnapStop[];
  readonly axis?: SnapAxis;
}

/** What a scroll view needs so that it rests only at its stops. */
export type GetSnapProps = (
  offsets: readonly number[],
  axis?: SnapAxis,
) => Pick<ScrollViewProps, 'snapToOffsets' | 'decelerationRate' | 'style'>;
