import { type ReactNode, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';

import { useIsFocused } from '@/navigation/focus';
import { InertView } from '@/platform/InertView';
import { useScreenFocus } from '@/platform/screenFocus';

/** Holds a screen, or a navigator with its bars. While another one lies over it, nothing in it can be reached. */
export function ScreenArea({ children }: { readonly children: ReactNode }) {
  const ref = useRef<View>(null);
  const isInFront = useIsFocused();
  useScreenFocus(ref, isInFront);
  return (
    <InertView inert={!isInFront} ref={ref} style={styles.area}>
      {children}
    </InertView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
