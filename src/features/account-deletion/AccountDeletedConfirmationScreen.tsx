import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { removeLastLoginInfo } from '@/core/session/lastLogin';
import { useSessionContext } from '@/core/session/SessionProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Nav } from '@/ui/navigation/Nav';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { AccountDeletedConfirmationContent } from './AccountDeletedConfirmationContent';

/** Where a member who deleted their account takes leave. */
export function AccountDeletedConfirmationScreen() {
  const { refreshSession } = useSessionContext();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const forget = useEffectEvent(() => {
    void refreshSession();
    void removeLastLoginInfo();
  });
  useEffect(() => forget(), []);

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav canGoBack={false} leftContent={null} />
        <WindowScrollView>
          <View style={{ height: insets.top + topNavHeight + subnavHeight }} />
          <AccountDeletedConfirmationContent />
        </WindowScrollView>
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
