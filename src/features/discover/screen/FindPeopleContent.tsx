import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useUnfinishedOnboardingCheck } from '@/member/login/useUnfinishedOnboardingCheck';
import { MobileSubnavIcons } from '@/member/news/MobileSubnavIcons';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getFindPeopleRoute } from '@/navigation/routeHelpers';
import { usePageNumber } from '@/navigation/usePageNumber';
import { ScreenTitle } from '@/ui/navigation/ScreenTitle';
import { useTheme } from '@/ui/theme/themes';

import { DiscoverFilterBar } from '../filters/DiscoverFilterBar';
import { DiscoverSearchList } from '../results/DiscoverSearchList';
import { useDiscoverSearchResults } from '../results/useDiscoverSearchResults';
import { DiscoverPage } from './DiscoverPage';
import { MemberPromptBanner } from './MemberPromptBanner';
import { useDiscoverRoute } from './useDiscoverRoute';

/** The filters, and who fits them. */
export function FindPeopleContent({ onScroll }: { readonly onScroll: (offset: number) => void }) {
  const { isMobile } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const { filters, refresh, changeFilters } = useDiscoverRoute(getFindPeopleRoute);
  useUnfinishedOnboardingCheck();

  const { refreshKey } = filters;
  const paddingLeft = isMobile ? 10 : 30;
  const results = useDiscoverSearchResults({ filters, enabled: refreshKey !== null });
  const pageNumber = usePageNumber('results', refreshKey);

  return (
    <DiscoverPage
      id="find-people"
      key={pageNumber}
      onRefresh={refresh}
      onScroll={onScroll}
      restoreScrollKey={`${refreshKey}/${results.fetcher.req.data?.length}`}
    >
      <View style={{ height: insets.top + topNavHeight }} />
      <View style={[styles.titleRow, { height: subnavHeight }]}>
        <ScreenTitle>{t('findPeople')}</ScreenTitle>
        <MobileSubnavIcons showMessages={false} showNotifications={false} />
      </View>
      <View style={styles.filters}>
        <DiscoverFilterBar filters={filters} onChange={changeFilters} paddingLeft={paddingLeft} />
      </View>
      <MemberPromptBanner paddingLeft={paddingLeft} />
      {refreshKey === null ? null : (
        <View style={styles.results}>
          <DiscoverSearchList {...results} filters={filters} paddingLeft={paddingLeft} />
        </View>
      )}
    </DiscoverPage>
  );
}

const styles = StyleSheet.create({
  // Clear of the header's back button.
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 50 },
  filters: { paddingTop: 20 },
  results: { paddingTop: 20 },
});
