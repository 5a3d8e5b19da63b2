import type { ScrollViewProps } from 'react-native';

export interface SnapStop {
  /** Tells the stop from the others when they move. */
  readonly id: string;
  /** How far the content is scrolled there. */
  readonly offset: number;
}

/** What a scroll view needs so that it rests only at its stops. */
export type GetSnapProps = (
  offsets: readonly number[],
) => Pick<ScrollViewProps, 'snapToOffsets' | 'decelerationRate' | 'style'>;
