import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { shuffle } from '@/core/lists';
import { useStoredFetcher } from '@/core/requests/useStoredFetcher';
import { copyKeyedRecord, getOwn } from '@/core/store/keyedRecord';
import type { Work } from '@/domain/works/work';
import { HeroCard } from '@/ui/media/HeroCard';
import { useTheme } from '@/ui/theme/themes';

interface GetPublishedGenreBackdropProps {
  readonly genre: string;
  readonly refreshKey: string;
}

/** A photo of the genre behind its heading; the staff mark which ones may stand there. */
export function GetPublishedGenreBackdrop({ genre, refreshKey }: GetPublishedGenreBackdropProps) {
  const { isMobile } = useTheme();
  const { width, height } = useWindowDimensions();
  const work = useGenreCover(`genre-${genre}`, refreshKey);
  if (!work?.width || !work.height) return null;
  const aspectRatio = isMobile ? 0.8 : 2;

  return (
    <View style={[styles.backdrop, { width, height }]}>
      <HeroCard
        aspectRatio={aspectRatio}
        borderRadius={0}
        shadeHeight={width / aspectRatio / 2}
        shadeOpacity={1}
        size="large"
        topOffset={isMobile ? undefined : 0.1}
        work={work}
      />
    </View>
  );
}

/** One of the genre's photos, the same one until the screen loads anew. */
function useGenreCover(adminTag: string, refreshKey: string): Work | null {
  const { data } = useStoredFetcher({
    subject: `${adminTag}/${refreshKey}`,
    revalidate: false,
    read: (state, key) => getOwn(state.getPublishedSectionCovers, key),
    async load(apiClient, key) {
      const query = { adminTags: adminTag, limit: 20 };
      const works = await apiClient.getRequiredRecords<Work>('/v2/works/search', 'work', query);
      shuffle(works);
      const [work] = works;
      return (state) => {
        if (!work) return null;
        const getPublishedSectionCovers = copyKeyedRecord(state.getPublishedSectionCovers);
        getPublishedSectionCovers[key] = work;
        return { getPublishedSectionCovers };
      };
    },
  });
  return data;
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
});
