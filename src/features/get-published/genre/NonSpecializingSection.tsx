import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { ResultGrid } from '../list/ResultGrid';
import { type GenreSectionProps, useGenreCallsFetcher } from './useGenreCallsFetcher';

interface NonSpecializingSectionProps extends GenreSectionProps {
  /** Calls that stand before these; null until they are there. */
  readonly specializingCount: number | null;
}

/** Calls that accept the genre among others. */
export function NonSpecializingSection(props: NonSpecializingSectionProps) {
  const { filters, genre, paddingLeft, specializingCount } = props;
  const { isDesktop } = useTheme();
  const { req, refresh } = useGenreCallsFetcher({ filters, genre, section: 'nonSpecialized' });
  if (specializingCount === null) return null;

  const title = specializingCount > 0 ? 'alsoAcceptingWork' : 'acceptingWork';
  return (
    <View style={styles.section}>
      <GetPublishedSectionTitle
        paddingLeft={paddingLeft}
        title={t(title, { genre: getContentCategoryTitleFromSlug(genre) })}
      />
      <View style={styles.results}>
        <ResultGrid
          aspectRatio={1.9}
          filters={filters}
          groupId="get-published-genre-non-specializing"
          horizontalAlign="center"
          id={`nonSpecialized-${genre}`}
          onRetry={refresh}
          paddingLeft={paddingLeft}
          req={req}
          shadeOpacity={0.6}
          showGenre={false}
          showLevel={Boolean(isDesktop) || !filters.sort}
          targetItemWidth={240}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingBottom: 40 }, results: { paddingTop: 15 } });
