import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { TabScreenHeader } from '@/member/news/TabScreenHeader';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getDiscoverRoute } from '@/navigation/routeHelpers';
import { GrowActiveIcon } from '@/ui/icons/GrowActiveIcon';
import { GrowIcon } from '@/ui/icons/GrowIcon';
import { MyNetworkActiveIcon } from '@/ui/icons/MyNetworkActiveIcon';
import { MyNetworkIcon } from '@/ui/icons/MyNetworkIcon';
import { SubnavTabBar, SubnavTabBarItem } from '@/ui/navigation/SubnavTabBar';

export type DiscoverTab = 'grow' | 'manage';

interface DiscoverHeaderProps {
  readonly tab: DiscoverTab;
  readonly paddingLeft: number;
}

/** The title of the member's network, and its tabs. */
export function DiscoverHeader({ tab, paddingLeft }: DiscoverHeaderProps) {
  const { insets, topNavHeight } = useNavDimensions();
  const getTab = (name: DiscoverTab) => ({ active: tab === name, route: getDiscoverRoute({ tab: name }) });

  return (
    <View style={{ paddingTop: insets.top + topNavHeight + 4 }}>
      <TabScreenHeader paddingLeft={paddingLeft} title={t('myNetwork')}>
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
      </TabScreenHeader>
    </View>
  );
}
