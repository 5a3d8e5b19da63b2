import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { Gradient } from '@/platform/Gradient';
import { useSubjectLabels } from '@/ui/controls/subject';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

export interface CreditSuggestionsProps {
  readonly suggestions: readonly AggregatedCredit[];
  readonly onAdd: (suggestion: AggregatedCredit) => void;
}

/** People who may have worked on the photo too, one press away from their credit. */
export function CreditSuggestions(props: CreditSuggestionsProps) {
  const isOnLight = useTheme().theme === 'light';
  if (props.suggestions.length === 0) return null;
  return (
    <DarkTheme>
      <View style={isOnLight && styles.panel}>
        <SuggestionStrip {...props} bg={darkColors.bg} />
      </View>
    </DarkTheme>
  );
}

interface SuggestionStripProps extends CreditSuggestionsProps {
  /** What the strip stands on. */
  readonly bg: string;
}

export function SuggestionStrip({ suggestions, bg, onAdd }: SuggestionStripProps) {
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  return (
    <View style={styles.strip}>
      <Text color={colors.mutedText} size={12}>
        {t('suggestions')}
      </Text>
      <View>
        <ScrollView
          contentContainerStyle={styles.pills}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.line}
        >
          {suggestions.map((suggestion) => (
            <Pressable
              accessibilityLabel={labelOf(`+ ${suggestion.creditedProfile.fullName}`)}
              accessibilityRole="button"
              hitSlop={{ top: 6, bottom: 6 }}
              key={suggestion.creditedProfile.id}
              onPress={() => onAdd(suggestion)}
              style={({ pressed }) => [
                styles.pill,
                { borderColor: colors.veryMuted },
                pressed && styles.pressed,
              ]}
            >
              <Text color={colors.fg} numberOfLines={1} size={12}>
                {`+ ${suggestion.creditedProfile.fullName}`}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
        <Gradient
          colors={[getTransparentColor(bg, 0), bg]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={styles.fade}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 12, borderRadius: 10, backgroundColor: darkColors.bg },
  strip: { gap: 4 },
  line: { height: 40 },
  pills: { alignItems: 'center', gap: 8, paddingRight: 60 },
  pill: {
    maxWidth: 220,
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
  },
  pressed: { opacity: 0.6 },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 60, pointerEvents: 'none' },
});
