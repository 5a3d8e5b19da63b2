import { StyleSheet, View } from 'react-native';

import { ucFirst } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { PublisherSubmissionStats } from '../publisherSubmissionStats';
import { GradientScoreBar } from './GradientScoreBar';
import { InsightExplanation } from './InsightExplanation';
import { getClampedPercentile, getStandingText } from './publisherStats';

interface SubmissionsVolumeModalContentProps {
  readonly stats: PublisherSubmissionStats | null;
  readonly orgName: string;
}

/** How much a publisher has to read. */
export function SubmissionsVolumeModalContent({ stats, orgName }: SubmissionsVolumeModalContentProps) {
  const { colors } = useTheme();
  if (!stats) return null;
  const rank = stats.submissionVolumePercentileRank;
  const standing = getStandingText(rank);

  return (
    <InsightExplanation
      about={t('aboutSubmissionVolume')}
      basedOn="submissionVolumeStatsBasedOn"
      description={t('submissionVolumeDescription')}
      facts={[
        t('submissionVolumePercentDescription', { orgName, percent: standing }),
        t('submissionVolumePercentileDescription', { orgName, percentile: getClampedPercentile(rank) }),
      ]}
    >
      <View style={[styles.box, { borderColor: colors.divider }]}>
        <GradientScoreBar score={rank * 5} />
        <Text size={16} weight={600}>
          {ucFirst(standing)}
        </Text>
      </View>
    </InsightExplanation>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 20,
    padding: 20,
    borderWidth: 1,
    borderRadius: 10,
  },
});
