import { useState } from 'react';
import { View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { ContentCategoryAutocomplete } from '@/features/photos/genres/ContentCategoryAutocomplete';
import { useWorkContentCategorySuggestions } from '@/features/photos/genres/useWorkContentCategorySuggestions';
import { useTheme } from '@/ui/theme/themes';

import { ChosenValue } from './ChosenValue';

interface GenreInputProps {
  readonly defaultValue?: unknown;
  readonly onChange: (genre: string | null) => void;
}

/** The genre of a search, as a field of a form. Those that suit the member's own works come first. */
export function GenreInput({ defaultValue, onChange }: GenreInputProps) {
  const { profile } = useLoggedInSession();
  const { colors } = useTheme();
  const [genre, setGenre] = useState(typeof defaultValue === 'string' ? defaultValue : '');
  const [isOpen, setIsOpen] = useState(false);
  const { suggestions } = useWorkContentCategorySuggestions({
    forProfileSlug: profile.slug,
    isForPrimary: true,
    workImageInfo: null,
    classificationProbabilities: null,
    aggContentCategories: { primary: [], secondary: [] },
    contextualContentCategorySlug: null,
    excludeSlugs: [],
  });

  const choose = (slug: string | null) => {
    setGenre(slug ?? '');
    onChange(slug);
  };

  return (
    <View>
      {genre ? (
        <ChosenValue label={getContentCategoryTitleFromSlug(genre)} onClear={() => choose(null)} />
      ) : null}
      <ContentCategoryAutocomplete
        id="discover-genre"
        key={genre}
        maxHeight={250}
        onChangeOpen={setIsOpen}
        onSelectResult={({ slug }) => {
          setIsOpen(false);
          choose(slug);
        }}
        open={isOpen}
        placeholder={t('selectGenre')}
        placeholderTextColor={colors.inputPlaceholder}
        suggestions={suggestions}
      />
    </View>
  );
}
