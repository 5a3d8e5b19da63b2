import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import type { Profile } from '@/domain/profile/profile';
import { PreloadContentCategorySuggestions } from '@/features/photos/genres/useContentCategoryFollowSuggestions';
import { FormModal } from '@/ui/dialogs/FormModal';
import { EditIcon } from '@/ui/icons/EditIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import { GenrePillList } from './GenrePillList';
import { GenreSelector } from './GenreSelector';

interface EditableGenresProps {
  readonly defaultValue: readonly string[];
  readonly forProfile: Pick<Profile, 'slug'>;
  readonly referringProfileSlug?: string | null;
  /** Neither offered nor shown; chosen ones are there again once they are allowed. */
  readonly excludeGenres?: readonly string[];
  readonly onChange: (genres: readonly string[]) => void;
}

/** A field with the chosen genres; a press on it opens the choice. */
export function EditableGenres({ defaultValue, onChange, ...profiles }: EditableGenresProps) {
  const { colors } = useTheme();
  const [genres, setGenres] = useState(defaultValue);
  const [isOpen, setIsOpen] = useState(false);
  const shown = genres.filter((genre) => !profiles.excludeGenres?.includes(genre));
  const titles = shown.map(getContentCategoryTitleFromSlug).join(', ');

  return (
    <>
      <PreloadContentCategorySuggestions forProfileSlug={profiles.forProfile.slug} />
      <Pressable
        accessibilityLabel={`${t('genres')}: ${titles || postJobFormWords.chooseGenres}`}
        accessibilityRole="button"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.box, { borderColor: colors.darkDivider }, pressed && styles.pressed]}
      >
        <View style={styles.genres}>
          {shown.length ? (
            <GenrePillList slugs={shown} />
          ) : (
            <Text color={colors.muted} lineHeight={30} size={14}>
              {postJobFormWords.chooseGenres}
            </Text>
          )}
        </View>
        <EditIcon color={colors.semiMuted} size={16} />
      </Pressable>
      {isOpen ? (
        <GenresModal
          {...profiles}
          initialGenres={genres}
          onChange={(next) => {
            setGenres(next);
            onChange(next);
          }}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}

interface GenresModalProps extends Omit<EditableGenresProps, 'defaultValue'> {
  readonly initialGenres: readonly string[];
  readonly onClose: () => void;
}

function GenresModal({ initialGenres, onChange, onClose, ...profiles }: GenresModalProps) {
  const [genres, setGenres] = useState(initialGenres);
  return (
    <FormModal
      cancelLabel={t('cancel')}
      onClose={onClose}
      onSubmit={() => onChange(genres)}
      submitLabel={t('done')}
      title={t('genres')}
    >
      <GenreSelector {...profiles} genres={genres} onChange={setGenres} />
    </FormModal>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 10, padding: 10, paddingBottom: 5, borderWidth: 1, borderRadius: 10 },
  pressed: { opacity: 0.75 },
  genres: { flex: 1 },
});
