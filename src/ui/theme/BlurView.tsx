import type { StyleProp, ViewStyle } from 'react-native';

import { Blur } from '@/platform/Blur';

interface BlurViewProps {
  /** Its tint is light or dark as soon as its name says so: "ultralight", "Dark". */
  readonly blurType: string;
  readonly blurAmount?: number;
  readonly style?: StyleProp<ViewStyle>;
}

/** A backdrop that blurs what lies behind it. */
export function BlurView({ blurType, blurAmount, style }: BlurViewProps) {
  return <Blur intensity={blurAmount} style={style} tint={getTint(blurType)} />;
}

export const VibrancyView = BlurView;

function getTint(blurType: string) {
  const type = blurType.toLowerCase();
  if (type.includes('light')) return 'light';
  return type.includes('dark') ? 'dark' : 'default';
}
