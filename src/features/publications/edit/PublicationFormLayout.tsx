import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TopNavSpacer } from '@/navigation/navDimensions';
import { Nav } from '@/ui/navigation/Nav';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme } from '@/ui/theme/themes';

interface PublicationFormLayoutProps {
  readonly title: string;
  readonly children: ReactNode;
}

/** The screen around a publication's form. */
export function PublicationFormLayout({ title, children }: PublicationFormLayoutProps) {
  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav bg={darkColors.bg} />
        <WindowScrollView keyboardDismissMode="interactive" keyboardShouldPersistTaps="handled">
          <View style={styles.column}>
            <TopNavSpacer />
            <Text accessibilityRole="header" center size={20} style={styles.title} weight={600}>
              {title}
            </Text>
            {children}
            <KeyboardSpacer />
          </View>
          <ScrollToFocusedInput />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  column: {
    width: '100%',
    minWidth: 320,
    maxWidth: 450,
    alignSelf: 'center',
    paddingHorizontal: 15,
    paddingBottom: 60,
  },
  title: { paddingBottom: 20 },
});
