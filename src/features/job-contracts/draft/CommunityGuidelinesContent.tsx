import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isModelJobPost, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { CheckThickGradientIcon } from '@/ui/icons/CheckThickGradientIcon';
import { RaisedFistIcon } from '@/ui/icons/RaisedFistIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CommunityGuidelinesContentProps {
  readonly jobPost: JobPost;
  readonly isClient: boolean;
}

/** How members treat each other at work. */
export function CommunityGuidelinesContent({ jobPost, isClient }: CommunityGuidelinesContentProps) {
  const { colors } = useTheme();
  const isScouting = isScoutingJobType(jobPost.jobType);
  const items: readonly (readonly [TextKey, TextKey])[] = [
    ['beProfessional', 'beProfessionalText'],
    ['beHonest', 'beHonestText'],
    ...(isModelJobPost(jobPost)
      ? [['safetyCompanions', isClient ? 'companionsForModels' : 'companionsForYou'] as const]
      : []),
    ['reviewsEncouraged', isScouting ? 'reviewsAfterwards' : 'reviewsAfterJob'],
  ];

  return (
    <View style={styles.content}>
      <RaisedFistIcon color={colors.accentLight} size={80} />
      <StartStepHeading title={t('communityGuidelines')} />
      <View style={styles.items}>
        {items.map(([title, text]) => (
          <View key={title} style={styles.item}>
            <CheckThickGradientIcon />
            <View style={styles.words}>
              <Text lineHeight={1.4} size={16} weight={600}>
                {t(title)}
              </Text>
              <Text color={colors.semiMuted} lineHeight={1.3} size={12}>
                {t(text)}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 25 },
  items: { width: '100%', gap: 20 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  words: { flex: 1 },
});
