import { StyleSheet, View } from 'react-native';

import { splitIntoGroups } from '@/core/lists';
import { t } from '@/core/texts/translations';
import { type GenreOption, getApprovedGenreOptions } from '@/core/vocabulary/genres';
import { Link } from '@/ui/navigation/Link';
import { HorizontalScroller } from '@/ui/scrolling/HorizontalScroller';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GetPublishedSectionTitle } from '../list/GetPublishedSectionTitle';
import { useCallListRoute } from '../list/useCallListRoute';

const HEIGHT = 100;

/** Leads to the calls of each genre. */
export function GetPublishedGenreFiltersSection({ paddingLeft }: { readonly paddingLeft: number }) {
  const { isVisible, viewRef } = useScrollViewObservedItem({ id: 'genre-facets', threshold: 0.5 });
  const genres = getApprovedGenreOptions();
  const rows = splitIntoGroups(genres, Math.ceil(genres.length / 2));

  return (
    <View style={{ gap: 20 }}>
      <GetPublishedSectionTitle paddingLeft={paddingLeft} title={t('genres')} />
      <View collapsable={false} ref={viewRef} style={{ height: HEIGHT }}>
        {isVisible ? (
          <HorizontalScroller height={HEIGHT} id="genre-facets" paddingLeft={paddingLeft}>
            <View style={styles.rows}>
              {rows.map((row) => (
                <View key={row[0]?.value} style={styles.row}>
                  {row.map((genre) => (
                    <GenrePill genre={genre} key={genre.value} />
                  ))}
                </View>
              ))}
            </View>
          </HorizontalScroller>
        ) : null}
      </View>
    </View>
  );
}

function GenrePill({ genre }: { readonly genre: GenreOption }) {
  const { colors } = useTheme();
  const route = useCallListRoute({ genre: genre.value });
  return (
    <Link {...route} style={[styles.pill, { backgroundColor: colors.panel1 }]}>
      <Text color={colors.slightlyMuted} numberOfLines={1} size={15} weight={500}>
        <Text color={colors.semiMuted}>#</Text>
        {genre.label || genre.value}
      </Text>
    </Link>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10, paddingRight: 10 },
  row: { flexDirection: 'row', gap: 10 },
  pill: { height: 40, justifyContent: 'center', paddingHorizontal: 18, borderRadius: 20 },
});
