import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { MobileSubnavIcons } from '@/member/news/MobileSubnavIcons';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { ScreenTitle } from '@/ui/navigation/ScreenTitle';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { MenuContent } from './MenuContent';

/** The tab with all that is the member's own: profiles, settings, help and the way out. */
export function MenuScreen() {
  const { insets, topNavHeight } = useNavDimensions();
  const { width } = useWindowDimensions();
  useTrackPageView({ title: t('menu'), contentGroup: 'account', eventType: 'viewedMenuPage' }, []);

  return (
    <ScreenTheme type="light">
      <View style={styles.screen}>
        <Nav leftContent={null} />
        <WindowScrollView
          contentContainerStyle={{
            paddingTop: insets.top + topNavHeight + 4,
            paddingBottom: insets.bottom + 20,
          }}
          style={styles.screen}
        >
          <View style={[styles.title, { paddingLeft: isMobileWidth(width) ? 15 : 35 }]}>
            <ScreenTitle>{t('menu')}</ScreenTitle>
            <MobileSubnavIcons />
          </View>
          <MenuContent />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.bg },
  title: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 4,
  },
});
