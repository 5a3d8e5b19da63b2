import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { NotableChecklistContent } from './NotableChecklistContent';

/** What a member needs for the Notable badge, to do on the spot. */
export function NotableChecklistScreen() {
  useTrackPageView({
    title: t('notableChecklist'),
    contentGroup: 'account',
    eventType: 'viewedNotableChecklist',
  });

  return (
    <ScreenTheme navTransparent type="dark">
      <View style={styles.screen}>
        <Nav />
        <WindowScrollView id="window" keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
          <TopNavSpacer />
          <NotableChecklistContent />
          <BottomNavSpacer />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
