import { type StyleProp, View, type ViewStyle } from 'react-native';

interface BlurViewProps {
  /** Its tint is light or dark as soon as its name says so: "ultralight", "Dark". */
  readonly blurType: string;
  /** 1 to 100. */
  readonly blurAmount?: number;
  readonly style?: StyleProp<ViewStyle>;
}

/** A backdrop that softens what lies behind it. It only tints: a blur would cost a phone frames. */
export function BlurView({ blurType, blurAmount = 50, style }: BlurViewProps) {
  return <View style={[{ backgroundColor: getTint(blurType.toLowerCase(), blurAmount / 100) }, style]} />;
}

export const VibrancyView = BlurView;

function getTint(type: string, amount: number) {
  if (type.includes('light')) return `rgba(249, 249, 249, ${amount * 0.78})`;
  return type.includes('dark')
    ? `rgba(25, 25, 25, ${amount * 0.78})`
    : `rgba(255, 255, 255, ${amount * 0.3})`;
}
