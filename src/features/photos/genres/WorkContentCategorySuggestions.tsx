import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { HorizontalScrollGradients } from '@/ui/scrolling/scrollGradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ContentCategorySuggestion } from './combineAndRankSuggestions';

interface WorkContentCategorySuggestionsProps {
  readonly suggestions: readonly ContentCategorySuggestion[];
  readonly paddingLeft?: number;
  readonly onSelect: (slug: string) => void;
}

/** A strip of genres to add with one tap. */
export function WorkContentCategorySuggestions({
  suggestions,
  paddingLeft = 5,
  onSelect,
}: WorkContentCategorySuggestionsProps) {
  const { colors } = useTheme();

  return (
    <View>
      <Text color={colors.muted} size={12} style={{ paddingLeft }}>
        {t('suggestions')}
      </Text>
      <View>
        <ScrollView
          contentContainerStyle={[styles.strip, { paddingLeft }]}
          horizontal
          keyboardShouldPersistTaps="always"
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
        >
          {suggestions.map(({ slug, label }) => (
            <Pressable
              accessibilityRole="button"
              hitSlop={HIT_SLOP}
              key={slug}
              onPress={() => onSelect(slug)}
            >
              <View style={[styles.chip, { borderColor: colors.darkDivider }]}>
                <Text color={colors.semiMuted} size={12}>{`+ ${label}`}</Text>
              </View>
            </Pressable>
          ))}
        </ScrollView>
        <HorizontalScrollGradients showLeft={false} />
      </View>
    </View>
  );
}

const HIT_SLOP = { top: 12, bottom: 12, left: 3, right: 3 };

const styles = StyleSheet.create({
  scroller: { marginVertical: -2 }, // a thumb needs more than the 40 that it takes
  strip: { minHeight: 44, alignItems: 'center', gap: 6, paddingRight: 60 },
  chip: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 20, borderWidth: 1 },
});
