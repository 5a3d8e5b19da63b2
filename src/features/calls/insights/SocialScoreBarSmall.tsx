import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileSocial } from '@/domain/profile/profile';
import { useSubjectLabels } from '@/ui/controls/subject';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { InsightModalHeader } from './InsightModalHeader';
import { ScoreBlocks } from './ScoreBlocks';
import { calcSocialScore, getReachCount } from './socialScore';
import { SocialScoreModalContent, type SocialScoreModalContentProps } from './SocialScoreModalContent';

interface SocialScoreBarSmallProps extends Pick<SocialScoreModalContentProps, 'summary'> {
  readonly social: ProfileSocial;
  readonly showCount?: boolean;
  readonly blockColor?: string;
}

/** How far a publisher reaches; a press explains it. */
export function SocialScoreBarSmall({ social, summary, showCount, blockColor }: SocialScoreBarSmallProps) {
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  const [isExplaining, toggleExplaining] = useToggleState(false);
  const color = blockColor ?? colors.muted;

  return (
    <>
      <Pressable
        accessibilityLabel={labelOf(`${t('socialScore')} ${calcSocialScore(social)}`)}
        accessibilityRole="button"
        hitSlop={12}
        onPress={toggleExplaining}
        style={styles.row}
      >
        <ScoreBlocks color={color} score={calcSocialScore(social)} />
        {showCount === false ? null : (
          <Text color={color} size={10} weight={500}>
            {getReachCount(social)}
          </Text>
        )}
      </Pressable>
      {isExplaining ? (
        <ContentModal header={<InsightModalHeader title={t('socialScore')} />} onClose={toggleExplaining}>
          <SocialScoreModalContent social={social} summary={summary} />
        </ContentModal>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
