import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRefocused } from '@/navigation/focus';
import { BottomNavSpacer, TopNavSpacer, useNavDimensions } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';
import { UnseenText } from '@/ui/theme/UnseenText';

import { OmniSearchAutocomplete } from './OmniSearchAutocomplete';

/** One search box for everything. */
export function OmnisearchScreen() {
  useTrackPageView({ title: t('search'), contentGroup: 'search', eventType: 'viewedSearch' });

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav backFallbackRoute={{ routeName: 'root' }} touchThrough />
        <WindowScrollView
          contentContainerStyle={styles.content}
          id="window"
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
        >
          <UnseenText accessibilityRole="header">{t('search')}</UnseenText>
          <TopNavSpacer subnav={false} />
          <OmnisearchContent />
          <BottomNavSpacer />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

export function OmnisearchContent() {
  const [isOpen, setIsOpen] = useState(true);
  const { subnavHeight } = useNavDimensions();
  useRefocused(() => setIsOpen(true)); // who looked at one result may want the next

  return (
    <View style={[styles.bar, { height: subnavHeight }]}>
      <OmniSearchAutocomplete
        autoFocus
        id="screen-omnisearch"
        inputMarginLeft={45}
        onChangeOpen={setIsOpen}
        open={isOpen}
        showCancel={false}
        showSearchIcon={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flexGrow: 1 },
  bar: { justifyContent: 'center', paddingHorizontal: 8, zIndex: 10 },
});
