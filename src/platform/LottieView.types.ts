import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieViewProps {
  /** The animation's own data, or where it can be loaded. */
  readonly source: object | string;
  readonly autoPlay?: boolean;
  /** Plays once when false. */
  readonly loop?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly onAnimationLoaded?: () => void;
  readonly onAnimationFinish?: (cancelled: boolean) => void;
  readonly onAnimationFailure?: (error: unknown) => void;
}
