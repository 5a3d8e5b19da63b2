import { View, type ViewStyle } from 'react-native';

import type { BlurProps } from './Blur.types';

const TINTS = { light: '249, 249, 249', dark: '25, 25, 25', default: '255, 255, 255' };
const STRENGTHS = { light: 0.78, dark: 0.78, default: 0.3 };

export function Blur({ intensity = 50, tint = 'default', style }: BlurProps) {
  const blur = {
    backdropFilter: `blur(${intensity * 0.2}px)`,
    backgroundColor: `rgba(${TINTS[tint]}, ${(intensity / 100) * STRENGTHS[tint]})`,
  } as ViewStyle;
  return <View style={[blur, style]} />;
}
