import type { ReactNode, Ref, RefObject } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

export interface BlurProps {
  /** 1 to 100. */
  readonly intensity?: number;
  readonly tint?: 'light' | 'dark' | 'default';
  readonly style?: StyleProp<ViewStyle>;
  /** The `BlurTarget` that lies behind. Without one the phone only tints. */
  readonly target?: RefObject<View | null>;
}

export interface BlurTargetProps {
  readonly ref: Ref<View>;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}
