import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppInsets } from '@/platform/safeArea';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { useTheme } from '@/ui/theme/themes';

/** The frame of a section of the settings. */
export function SettingsLayout({ children }: { readonly children: ReactNode }) {
  const { isMobile } = useTheme();
  const { bottom } = useAppInsets();
  return (
    <ScrollViewWithContext
      id="settings-layout-scrollview"
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      scrollToFocusedInput
      style={styles.scroller}
    >
      <View style={{ paddingHorizontal: isMobile ? 10 : 30, paddingBottom: bottom }}>{children}</View>
    </ScrollViewWithContext>
  );
}

const styles = StyleSheet.create({ scroller: { flex: 1 } });
