import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Point {
  readonly x: number;
  readonly y: number;
}

export interface GradientProps {
  readonly colors: readonly [string, string, ...string[]];
  /** Where each colour stands between `start` and `end`, 0 to 1; evenly spread when absent. */
  readonly locations?: readonly [number, number, ...number[]];
  /** In parts of the view's size, from its upper left; from top to bottom when absent. */
  readonly start?: Point;
  readonly end?: Point;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
