import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MaskProps {
  /** The children show only where this draws; browsers can do it for texts. */
  readonly mask: ReactElement;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}
