import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { NonSpecializingSection } from './NonSpecializingSection';
import { SpecializingSection } from './SpecializingSection';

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
  return (
    <View
      accessibilityRole="header"
      style={[
        styles.heading,
        isMobile && styles.centered,
        { height: width * (isMobile ? 0.7 : 0.35), paddingHorizontal: paddingLeft },
      ]}
    >
      <Text size={20}>{t('callsForWork')}</Text>
      <Text
        adjustsFontSizeToFit
        center={isMobile ?? undefined}
        lineHeight={1.1}
        numberOfLines={2}
        size={isMobile ? 54 : 100}
        weight={600}
      >
        {getContentCategoryTitleFromSlug(genre)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { justifyContent: 'flex-end', paddingBottom: 40 },
  centered: { alignItems: 'center' },
});
