import { BlurTargetView, BlurView } from 'expo-blur';
import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { BlurProps, BlurTargetProps } from './Blur.types';

/** Blurs what lies behind it. */
export function Blur({ intensity, tint, style, target }: BlurProps) {
  return (
    <BlurView
      blurMethod={target ? 'dimezisBlurView' : 'none'}
      blurTarget={target}
      intensity={intensity}
      style={style}
      tint={tint}
    />
  );
}

/** What a `Blur` beside it may blur. */
export function BlurTarget({ ref, ...props }: BlurTargetProps) {
  return <BlurTargetView {...props} ref={ref as RefObject<View | null>} />;
}
