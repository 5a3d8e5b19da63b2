import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface HoverableProps {
  readonly id?: string;
  readonly style?: StyleProp<ViewStyle> | ((isHovered: boolean) => StyleProp<ViewStyle>);
  readonly onChange?: (isHovered: boolean) => void;
  readonly children: (isHovered: boolean) => ReactNode;
}

/** For content that changes under a pointer. Nothing hovers over a phone. */
export function Hoverable({ style, children }: HoverableProps) {
  return <View style={typeof style === 'function' ? style(false) : style}>{children(false)}</View>;
}
