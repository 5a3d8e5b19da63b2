import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface StartStepSlideProps {
  readonly style?: StyleProp<ViewStyle>;
  /** Where the content comes from, for those that move; here it changes at once. */
  readonly direction?: 'left' | 'up';
  readonly children?: ReactNode;
}

/** Keeps the contents of a step's slides apart: with another `key` the content starts afresh. */
export function StartStepSlide({ style, children }: StartStepSlideProps) {
  return <View style={style}>{children}</View>;
}
