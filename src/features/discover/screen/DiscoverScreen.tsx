import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useRouteParams } from '@/navigation/useRouteParams';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { parseDiscoverFilters } from '../filters/discoverFilters';
import { DiscoverContent } from './DiscoverContent';
import { useTrackDiscoverView } from './useTrackDiscoverView';

/** The member's network: whom to meet, and whom they know. */
export function DiscoverScreen() {
  const params = useRouteParams();
  const tab = params.tab === 'manage' ? 'manage' : 'grow';
  useTrackDiscoverView(
    { title: t('myNetwork'), eventType: 'viewedDiscover', tab },
    parseDiscoverFilters(params),
  );

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <DiscoverContent tab={tab} />
      </View>
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
