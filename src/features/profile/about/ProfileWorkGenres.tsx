import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ContentCategoryFilterPill } from '@/features/photos/genres/ContentCategoryFilterPill';
import { getToggleState } from '@/ui/controls/toggleState';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useContentCategoriesForProfileFetcher } from '../works/useContentCategoriesForProfileFetcher';

const SHOWN_AT_FIRST = 6;
const pillLook = { height: 28, textSize: 12 };
const PILL_SLOP = { top: 8, bottom: 8 };

interface ProfileWorkGenresProps {
  readonly profileSlug: string;
  readonly selectedGenre: string | null;
  readonly onSelectGenre: (slug: string) => void;
}

/** The genres that a person works in; a press shows the works of one. */
export function ProfileWorkGenres({ profileSlug, selectedGenre, onSelectGenre }: ProfileWorkGenresProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const { req } = useContentCategoriesForProfileFetcher({ profileSlug, sort: 'recent' });
  const genres = req.data;
  if (!genres?.length) return null;

  const shown = isOpen ? genres : genres.slice(0, SHOWN_AT_FIRST);
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" color={colors.mutedText}>
        {t('specializingIn')}
      </Text>
      <View style={styles.pills}>
        {shown.map((slug) => (
          <Pressable
            accessibilityRole="button"
            {...getToggleState(slug === selectedGenre)}
            hitSlop={PILL_SLOP}
            key={slug}
            onPress={() => onSelectGenre(slug)}
          >
            <ContentCategoryFilterPill {...pillLook} active={slug === selectedGenre} slug={slug} />
          </Pressable>
        ))}
        {genres.length > shown.length ? (
          <Pressable accessibilityRole="button" hitSlop={PILL_SLOP} onPress={() => setIsOpen(true)}>
            <ContentCategoryFilterPill {...pillLook}>
              {`+${genres.length - shown.length} more`}
            </ContentCategoryFilterPill>
          </Pressable>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5, rowGap: 16 },
});
