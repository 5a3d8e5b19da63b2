import { StyleSheet, View } from 'react-native';

import { apiPath } from '@/core/api/apiPath';
import { t } from '@/core/texts/translations';
import { GetPublishedSponsoredSectionContent } from '@/features/calls/sponsored/GetPublishedSponsoredSectionContent';
import { useCallForWorkListFetcher } from '@/features/calls/useCallForWorkListFetcher';
import { countGetPublishedFilters, type GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { useScrollViewObserverForceVisibilityCheck } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';

import { renderGetPublishedFilterString } from '../filters/renderGetPublishedFilterString';
import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { ResultGrid } from '../list/ResultGrid';
import { useSponsoredApart } from '../list/useSponsoredApart';
import { SponsoredStripBox } from '../sponsored/SponsoredStripBox';

interface GetPublishedSearchContentProps {
  readonly filters: GetPublishedFilters;
  readonly paddingLeft: number;
}

/** Every call that suits the filters. */
export function GetPublishedSearchContent({ filters, paddingLeft }: GetPublishedSearchContentProps) {
  const { isDesktop } = useTheme();
  const { req, refresh } = useCallForWorkListFetcher({
    ...getList(filters.level),
    owner: null,
    params: { limit: 1000 },
    filters,
    refreshKey: filters.refreshKey,
  });
  const { sponsored, others } = useSponsoredApart(req.data, filters.sort !== null);
  useScrollViewObserverForceVisibilityCheck(req.data);
  if (!req.data && !req.error) return null;

  return (
    <View style={styles.content}>
      {sponsored.length > 0 ? (
        <View style={styles.sponsored}>
          <SponsoredStripBox>
            <GetPublishedSponsoredSectionContent isVisible paddingLeft={paddingLeft} sponsored={sponsored} />
          </SponsoredStripBox>
        </View>
      ) : null}
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={getTitle(filters)} />
      <View style={styles.results}>
        <ResultGrid
          filters={filters}
          groupId="get-published-search"
          id="search"
          onRetry={refresh}
          paddingLeft={paddingLeft}
          req={{ ...req, data: others }}
          showLevel={isDesktop ?? false}
        />
      </View>
    </View>
  );
}

/** Publishers of one level have a list of their own. */
function getList(level: GetPublishedFilters['level']) {
  return level
    ? {
        collectionId: `get-published/level-${level}`,
        path: apiPath`/v2/submission-categories/random-by-level/${level === 'more' ? 'basic' : level}`,
      }
    : { collectionId: 'get-published/search', path: '/v2/submission-categories/search-and-filter' };
}

/** One filter is its own title; words that somebody typed are not. */
function getTitle(filters: GetPublishedFilters): string {
  const summary = renderGetPublishedFilterString(filters);
  const isTitle = countGetPublishedFilters(filters) === 1 && !filters.search;
  return isTitle ? summary : t('resultsFor', { search: summary });
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  sponsored: { paddingBottom: 40 },
  results: { paddingTop: 15 },
});
