import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ButtonIconProps {
  readonly align?: 'left' | 'right';
  readonly children: ReactNode;
}

/** An icon at one end of a button, as its `extraContent`; the label stays in the middle. */
export function ButtonIcon({ align = 'left', children }: ButtonIconProps) {
  return <View style={[styles.icon, align === 'left' ? styles.left : styles.right]}>{children}</View>;
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 24,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  left: { left: 18 },
  right: { right: 18 },
});
