import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { useCallForWorkListFetcher } from '@/features/calls/useCallForWorkListFetcher';
import { defaultGetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

import { CallForWorkHorizontalList } from '../list/CallForWorkHorizontalList';
import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';
import type { SectionProps } from './SectionProps';
import { useCallSection } from './useCallSection';

/** With fewer calls of its own, a genre also shows those that accept it among others. */
const ENOUGH_CALLS = 10;

interface GetPublishedGenreSectionProps extends SectionProps {
  readonly genre: string;
}

/** The calls of one genre. */
export function GetPublishedGenreSection(props: GetPublishedGenreSectionProps) {
  const { genre, refreshKey, paddingLeft } = props;
  const viewAllRoute = useCallListRoute({ genre });
  const list = {
    path: '/v2/submission-categories/by-genre',
    filters: { ...defaultGetPublishedFilters, refreshKey },
    refreshKey,
  };

  const section = useCallSection({
    ...list,
    id: `genre-${genre}-calls`,
    collectionId: `get-published/genre-${genre}/specialized`,
    params: { genre, section: 'specialized', includePromoted: false, limit: 20 },
  });
  const specialized = section.req.data;
  const others = useCallForWorkListFetcher({
    ...list,
    owner: null,
    enabled: section.isVisible && specialized !== null && specialized.length < ENOUGH_CALLS,
    collectionId: `get-published/genre-${genre}/nonSpecialized`,
    params: { genre, section: 'nonSpecialized', limit: 20 },
  });

  const title = getContentCategoryTitleFromSlug(genre);
  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        subtitle={t('genreDescription', { genre: title })}
        title={title}
        viewAllRoute={viewAllRoute}
      />
      <CallForWorkHorizontalList
        {...section}
        calls={specialized && [...specialized, ...(others.req.data ?? [])]}
        groupId="get-published-genre-section"
        paddingLeft={paddingLeft}
      />
    </View>
  );
}
