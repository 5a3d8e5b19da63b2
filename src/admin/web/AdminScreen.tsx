import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Nav } from '@/ui/navigation/Nav';
import { SiteBrowser } from '@/ui/navigation/SiteBrowser';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { AdminQuickMenuModalButton } from '../moderation/AdminQuickMenuModalButton';
import { getAdminPagePath } from './getAdminPagePath';
import { renderStaffPage } from './renderStaffPage';

/** One of the staff's pages. */
export function AdminScreen() {
  useLoggedInSession();
  const params = useRouteParams();
  return renderStaffPage(params.subpath) ?? <AdminWebPage initialPath={getAdminPagePath(params)} />;
}

function AdminWebPage({ initialPath }: { readonly initialPath: string }) {
  const { insets, subnavHeight } = useNavDimensions();

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav
          rightContent={
            <View style={[styles.menuButton, { height: subnavHeight }]}>
              <AdminQuickMenuModalButton />
            </View>
          }
          title={t('admin')}
        />
        <View style={{ height: insets.top }} />
        <SiteBrowser baseUrl={config.appUrl} initialPath={initialPath} />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  menuButton: { justifyContent: 'center', paddingHorizontal: 15 },
});
