import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** An icon at the left end of a button, as its `extraContent`; the label stays in the middle. */
export function ButtonIcon({ children }: { readonly children: ReactNode }) {
  return <View style={styles.icon}>{children}</View>;
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 18,
    width: 24,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
