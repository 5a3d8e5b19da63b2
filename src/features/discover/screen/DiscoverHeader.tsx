import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { MobileSubnavIcons } from '@/features/notifications/counts/MobileSubnavIcons';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getDiscoverRoute } from '@/navigation/routeHelpers';
import { GrowActiveIcon } from '@/ui/icons/GrowActiveIcon';
import { GrowIcon } from '@/ui/icons/GrowIcon';
import { MyNetworkActiveIcon } from '@/ui/icons/MyNetworkActiveIcon';
import { MyNetworkIcon } from '@/ui/icons/MyNetworkIcon';
import { SubnavTabBar, SubnavTabBarItem } from '@/ui/navigation/SubnavTabBar';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export type DiscoverTab = 'grow' | 'manage';

interface DiscoverHeaderProps {
  readonly tab: DiscoverTab;
  readonly paddingLeft: number;
}

/** The title of the member's network, and its tabs. */
export function DiscoverHeader({ tab, paddingLeft }: DiscoverHeaderProps) {
  const { isDesktop } = useTheme();
  const { insets, topNavHeight } = useNavDimensions();
  const getTab = (name: DiscoverTab) => ({ active: tab === name, route: getDiscoverRoute({ tab: name }) });

  return (
    <View style={{ paddingTop: insets.top + topNavHeight + 4 }}>
      <View style={[styles.titleRow, { paddingLeft: paddingLeft + 5 }]}>
        <Text accessibilityRole="header" size={24} weight={600}>
          {t('myNetwork')}
        </Text>
        {isDesktop ? null : <MobileSubnavIcons />}
      </View>
      <View style={styles.tabs}>
        <SubnavTabBar>
          <SubnavTabBarItem
            {...getTab('grow')}
            iconComponent={tab === 'grow' ? GrowActiveIcon : GrowIcon}
            label={t('grow')}
          />
          <SubnavTabBarItem
            {...getTab('manage')}
            iconComponent={tab === 'manage' ? MyNetworkActiveIcon : MyNetworkIcon}
            label={t('manage')}
          />
        </SubnavTabBar>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 50 },
  tabs: { paddingTop: 10 },
});
