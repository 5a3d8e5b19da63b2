import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import {
  countGetPublishedFilters,
  type GetPublishedFilters,
  parseGetPublishedFilters,
  shouldShowGetPublishedDetail,
} from '@/navigation/paths/getPublishedFilters';
import { readText } from '@/navigation/readParams';
import { getCallForWorkListRoute } from '@/navigation/routeHelpers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { renderGetPublishedFilterString } from './filters/renderGetPublishedFilterString';
import { GetPublishedContent } from './GetPublishedContent';

/** Where the way back leads from a page that a link opened. */
const HOME = getCallForWorkListRoute({ refreshKey: null });

/** Where members look for a magazine: the tab, and the publishers of one level or kind above it. */
export function GetPublishedScreen() {
  const params = useRouteParams();
  const filters = parseGetPublishedFilters(params);
  const isDetail = shouldShowGetPublishedDetail(filters);

  const { genre, medium, proOnly, sort, search, orgType, level, free } = filters;
  useTrackPageView(
    {
      title: t('getPublished'),
      contentGroup: 'submission-category-list',
      eventType: 'viewedGetPublished',
      data: { tab: readText(params.tab) ?? 'calls', ...getTrackedFilters(filters) },
    },
    [genre, medium, proOnly, sort, search, orgType, level, free],
  );

  const hasFilters = countGetPublishedFilters(filters) > 0;
  const title = hasFilters ? renderGetPublishedFilterString(filters) : t('callsForWork');
  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        {isDetail ? <Nav backFallbackRoute={HOME} bg={darkColors.bg} title={title} /> : null}
        <GetPublishedContent isDetail={isDetail} />
      </View>
    </ScreenTheme>
  );
}

/** What members write into the search stays with them. */
function getTrackedFilters(filters: GetPublishedFilters): { readonly [name: string]: string } {
  const { genre, medium, proOnly, sort, search, orgType, level, free } = filters;
  const isSet = (flag: unknown) => (flag ? 'true' : null);
  const tracked = {
    genre,
    medium,
    proOnly: isSet(proOnly),
    sort,
    hasSearch: isSet(search),
    orgType,
    level,
    free: isSet(free),
  };
  return Object.fromEntries(
    Object.entries(tracked).flatMap(([name, value]) => (value === null ? [] : [[name, value]])),
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: darkColors.bg } });
