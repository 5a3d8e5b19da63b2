import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ClearButton } from './ClearButton';
import type { ContentCategorySuggestion } from './combineAndRankSuggestions';
import { ContentCategoryAutocomplete } from './ContentCategoryAutocomplete';

interface PrimaryGenreFieldProps {
  readonly slug: string | null;
  readonly suggestions: readonly ContentCategorySuggestion[];
  readonly onChange: (slug: string | null) => void;
}

/** Shows the genre of a work, and searches for another one when it is pressed. */
export function PrimaryGenreField({ slug, suggestions, onChange }: PrimaryGenreFieldProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const title = slug && getContentCategoryTitleFromSlug(slug);

  return (
    <View>
      <ContentCategoryAutocomplete
        id="work-content-category"
        key={slug}
        maxHeight={250}
        onChangeOpen={setIsOpen}
        onSelectResult={(result) => {
          setIsOpen(false);
          onChange(result.slug);
        }}
        open={isOpen}
        placeholder={title || t('selectGenre')}
        suggestions={suggestions}
      />
      {title && !isOpen ? (
        <View style={[styles.chosen, { backgroundColor: colors.panel2 }]}>
          <Text numberOfLines={1} size={16} style={styles.title} weight={500}>
            {title}
          </Text>
          <View style={styles.clear}>
            <ClearButton onPress={() => onChange(null)} />
          </View>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  chosen: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    borderRadius: 10,
    pointerEvents: 'box-none',
  },
  title: { flex: 1, pointerEvents: 'none' },
  clear: { width: 30, alignItems: 'flex-end' },
});
