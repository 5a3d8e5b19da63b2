import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/ui/theme/useTextScale';

/** An icon at the left end of a button, as its `extraContent`; the label stays in the middle. */
export function ButtonIcon({ children }: { readonly children: ReactNode }) {
  // A label in large letters comes close.
  return <View style={[styles.icon, { left: useHasLargeText() ? 10 : 18 }]}>{children}</View>;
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
});
