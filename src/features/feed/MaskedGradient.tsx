import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface MaskedGradientProps {
  readonly gradientElement?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  readonly blurViewType?: 'vibrancy' | 'plain';
  readonly blurAmount?: number;
  readonly blurType?: string;
  readonly children?: ReactNode;
}

/** A blur that runs out along a gradient. A phone would pay for it with every frame, and shows the picture alone. */
export function MaskedGradient(_props: MaskedGradientProps): ReactNode {
  return null;
}
