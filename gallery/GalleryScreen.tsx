import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsFocused } from '@/navigation/focus';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { FilterPill } from '@/ui/controls/FilterPill';
import { Nav } from '@/ui/navigation/Nav';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { darkColors, lightColors } from '@/ui/theme/palette';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';

import { growTexts, showLook, useLook } from './look';

interface GalleryScreenProps {
  readonly title: string;
  /** What the page's address ends in. */
  readonly path: string;
  readonly children: ReactNode;
}

/** A page of the gallery, in the theme and with the text size that were chosen. */
export function GalleryScreen({ title, path, children }: GalleryScreenProps) {
  const { theme, hasLargeText, setLook } = useLook();
  const isFocused = useIsFocused();
  growTexts(hasLargeText ? 1.6 : 1); // before the examples are drawn
  useEffect(() => {
    if (isFocused) showLook({ theme, hasLargeText }, path);
  }, [theme, hasLargeText, path, isFocused]);

  return (
    <ScreenTheme type={theme}>
      <Page key={String(hasLargeText)}>
        {children}
        <View style={styles.look}>
          <FilterPill
            label="Light theme"
            onChange={(isLight) => setLook({ theme: isLight ? 'light' : 'dark', hasLargeText })}
            value={theme === 'light'}
          />
          <FilterPill
            label="Large text"
            onChange={(isLarge) => setLook({ theme, hasLargeText: isLarge })}
            value={hasLargeText}
          />
        </View>
      </Page>
      <Nav bg={(theme === 'light' ? lightColors : darkColors).bg} title={title} />
    </ScreenTheme>
  );
}

function Page({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <ScrollViewWithContext
      id="window"
      keyboardShouldPersistTaps="handled"
      scrollToFocusedInput
      showKeyboardSpacer
      style={{ backgroundColor: colors.bg }}
    >
      <TopNavSpacer />
      <View style={styles.page}>{children}</View>
    </ScrollViewWithContext>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, gap: 24 },
  look: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
