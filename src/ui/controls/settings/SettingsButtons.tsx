import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Buttons below each other, as wide and as far in on each page of the settings. */
export function SettingsButtons({ children }: { readonly children: ReactNode }) {
  return <View style={styles.buttons}>{children}</View>;
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'center', width: '100%', maxWidth: 320, gap: 12 },
});
