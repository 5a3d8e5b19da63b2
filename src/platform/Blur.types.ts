import type { StyleProp, ViewStyle } from 'react-native';

export interface BlurProps {
  /** 1 to 100. */
  readonly intensity?: number;
  readonly tint?: 'light' | 'dark' | 'default';
  readonly style?: StyleProp<ViewStyle>;
}
