import { LinearGradient } from 'expo-linear-gradient';

import type { GradientProps } from './Gradient.types';

export function Gradient(props: GradientProps) {
  return <LinearGradient {...props} />;
}
