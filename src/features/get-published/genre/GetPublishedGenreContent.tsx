import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import { NonSpecializingSection } from './NonSpecializingSection';
import { SpecializingSection } from './SpecializingSection';

/** Of the broadest words, in font sizes. */
const LETTER_WIDTH = 0.66;

interface GetPublishedGenreContentProps {
  readonly filters: GetPublishedFilters;
  readonly paddingLeft: number;
}

/** The calls of one genre: first the publishers that specialize in it, then those that accept it too. */
export function GetPublishedGenreContent({ filters, paddingLeft }: GetPublishedGenreContentProps) {
  const { genre } = filters;
  if (!genre) throw new InvariantError('Missing genre for specialing section');
  const [specializingCount, setSpecializingCount] = useState<number | null>(null);
  const section = { filters, genre, paddingLeft };

  return (
    <>
      <GenreHeading genre={genre} paddingLeft={paddingLeft} />
      <SpecializingSection {...section} onCount={setSpecializingCount} />
      <NonSpecializingSection {...section} specializingCount={specializingCount} />
    </>
  );
}

function GenreHeading({ genre, paddingLeft }: { readonly genre: string; readonly paddingLeft: number }) {
  const { isMobile } = useTheme();
  const { width } = useWindowDimensions();
  const textScale = useTextScale();
  const title = getContentCategoryTitleFromSlug(genre);
  // The phone shrinks a text that has too many lines, but would rather break a long word than shrink it.
  const longestWord = Math.max(...title.split(' ').map((word) => word.length));
  const roomForWord = (width - 2 * paddingLeft) / (longestWord * LETTER_WIDTH * textScale);
  return (
    <View
      accessibilityRole="header"
      style={[
        styles.heading,
        isMobile && styles.centered,
        { height: width * (isMobile ? 0.7 : 0.35), paddingHorizontal: paddingLeft },
      ]}
    >
      <Text size={20} style={styles.onPhoto} weight={500}>
        {t('callsForWork')}
      </Text>
      <Text
        adjustsFontSizeToFit
        center={isMobile ?? undefined}
        lineHeight={1.1}
        numberOfLines={2}
        size={Math.min(isMobile ? 54 : 100, Math.floor(roomForWord))}
        style={styles.onPhoto}
        weight={600}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { justifyContent: 'flex-end', paddingBottom: 40 },
  centered: { alignItems: 'center' },
  // White letters on whatever photo was drawn, often a pale one.
  onPhoto: { textShadowColor: 'rgba(0, 0, 0, 0.8)', textShadowRadius: 8 },
});
