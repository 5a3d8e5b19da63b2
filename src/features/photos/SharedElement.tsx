import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface SharedElementProps {
  /** Names the part of a work that its tile and its detail both show. */
  readonly id: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** Marks a part that a work's tile and its detail have in common. */
export function SharedElement({ id: _id, style, children }: SharedElementProps) {
  return style ? <View style={style}>{children}</View> : children;
}
