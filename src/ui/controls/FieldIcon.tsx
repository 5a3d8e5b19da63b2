import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const WIDTH = 40;

/** For the field itself: its text begins beside the icon. */
export const besideFieldIcon = { paddingLeft: WIDTH };

/** Lies over the start of a text field, and tells what belongs there. */
export function FieldIcon({ children }: { readonly children: ReactNode }) {
  return <View style={styles.icon}>{children}</View>;
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: WIDTH,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
