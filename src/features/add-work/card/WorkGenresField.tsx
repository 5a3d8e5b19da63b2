import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { WorkMetadataStatus } from '@/core/vocabulary/enums';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import type { CategoryProbability } from '@/features/photos/genres/combineAndRankSuggestions';
import { EditableWorkContentCategories } from '@/features/photos/genres/EditableWorkContentCategories';
import { useToggleState } from '@/ui/controls/useToggleState';
import { FormModal } from '@/ui/dialogs/FormModal';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useWorkSetFrame } from '../set/EditableWorkSetContext';
import { getCurrentWork, getStoredWork } from '../set/workItems';
import type { EditableWorkSetItem } from '../set/workSet';
import { FieldLine } from './FieldLine';
import { formatGenres } from './workItemView';

interface WorkGenresFieldProps {
  readonly item: EditableWorkSetItem;
  readonly contextualContentCategorySlug?: string | null;
}

/** Names the genres of a photo; a press opens them to change. */
export function WorkGenresField({ item, contextualContentCategorySlug = null }: WorkGenresFieldProps) {
  const { colors } = useTheme();
  const { forProfile, aggContentCategories, updateWorkInfo } = useWorkSetFrame();
  const [isOpen, , open, close] = useToggleState(false);
  const work = getCurrentWork(item);
  const genres = formatGenres(work);

  return (
    <>
      <Pressable
        accessibilityLabel={t('genresAndKeywords')}
        accessibilityRole="button"
        accessibilityValue={{ text: genres }}
        onPress={open}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <FieldLine icon={GenreIcon} label={t('genresAndKeywords')} />
        {genres ? (
          <Text color={colors.fg} lineHeight={1.3} size={14} style={styles.genres} weight={500}>
            {genres}
          </Text>
        ) : null}
      </Pressable>
      {isOpen ? (
        <FormModal
          cancelLabel={null}
          onClose={close}
          onSubmit={() => null}
          submitLabel={t('done')}
          title={t('genresAndKeywords')}
        >
          <View style={styles.editor}>
            <EditableWorkContentCategories
              aggContentCategories={aggContentCategories}
              classificationProbabilities={getProbabilities(
                item.status === 'synced' ? item.workMetadata : null,
              )}
              contextualContentCategorySlug={contextualContentCategorySlug}
              forProfileSlug={forProfile.slug}
              onChange={(tags, primaryCategory) => void updateWorkInfo(item, { tags, primaryCategory })}
              primarySlug={work.primaryCategory}
              slugs={work.tags}
              workImageInfo={getStoredWork(item)}
            />
          </View>
        </FormModal>
      ) : null}
    </>
  );
}

/** Nobody waits for genres that could not be found. */
function getProbabilities(metadata: WorkMetadata | null): readonly CategoryProbability[] | null {
  if (metadata?.imageClassifierStatus === WorkMetadataStatus.ProcessingFailed) return [];
  const probabilities = metadata?.imageClassifierJson?.probabilities;
  return probabilities
    ? Object.entries(probabilities).map(([slug, probability]) => ({ slug, probability }))
    : null;
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  genres: { marginTop: -3, paddingBottom: 8, paddingLeft: 35, paddingRight: 10 },
  editor: { width: '100%', maxWidth: 500, alignSelf: 'center' },
});
