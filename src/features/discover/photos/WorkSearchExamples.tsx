import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkSearchParams } from '@/features/photos/workSearchParams';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { EXAMPLE_TEXTS, EXAMPLE_WORKS } from './exampleSearches';

/** What a photo search can begin with. */
export function WorkSearchExamples({
  onChoose,
}: {
  readonly onChoose: (search: Pick<WorkSearchParams, 'text' | 'workSlug'>) => void;
}) {
  const { colors } = useTheme();
  return (
    <View style={styles.panel}>
      <Text center color={colors.mutedText} size={16}>
        {t('photoSearchExamples')}
      </Text>
      <View style={styles.texts}>
        {EXAMPLE_TEXTS.map((text) => (
          <Pressable accessibilityRole="button" hitSlop={13} key={text} onPress={() => onChoose({ text })}>
            <Text color={colors.semiMuted} size={16} textDecoration="underline">
              {text}
            </Text>
          </Pressable>
        ))}
      </View>
      <View style={styles.works}>
        {EXAMPLE_WORKS.map(({ slug, image }, index) => (
          <Pressable
            accessibilityLabel={t('examplePhoto', { number: index + 1 })}
            accessibilityRole="button"
            key={slug}
            onPress={() => onChoose({ workSlug: slug })}
            style={styles.work}
          >
            <HeroCard aspectRatio={2 / 3} shadeOpacity={0} size="small" work={image} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 20, paddingTop: 40, paddingHorizontal: 20 },
  texts: { alignItems: 'center', gap: 26 },
  works: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: 10 },
  work: { width: 70, flexShrink: 1 },
});
