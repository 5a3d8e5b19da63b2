import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Content for screen readers only. */
export function VisuallyHidden({ children }: { readonly children?: ReactNode }) {
  return <View style={styles.hidden}>{children}</View>;
}

const styles = StyleSheet.create({
  hidden: {
    position: 'absolute',
    width: 0,
    height: 0,
    margin: -1,
    padding: 0,
    borderWidth: 0,
    overflow: 'hidden',
  },
});
