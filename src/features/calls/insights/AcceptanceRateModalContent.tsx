import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { PublisherSubmissionStats } from '../publisherSubmissionStats';
import { GradientScoreBar } from './GradientScoreBar';
import { InsightExplanation } from './InsightExplanation';
import { formatPercent, getAcceptanceColor, getAcceptanceLabel, parseStat } from './publisherStats';

interface AcceptanceRateModalContentProps {
  readonly stats: PublisherSubmissionStats | null;
  /** The figures are asked for one call, not only for its publisher. */
  readonly hasCall: boolean;
}

/** How many submissions a publisher accepts, and what that means for the next one. */
export function AcceptanceRateModalContent({ stats, hasCall }: AcceptanceRateModalContentProps) {
  const { colors } = useTheme();
  if (!stats) return null;
  const { categoryAcceptPercent: ofCall, publisherAcceptPercent: ofPublisher } = stats;

  return (
    <InsightExplanation
      about={t('aboutAcceptanceRate')}
      basedOn="acceptanceStatsBasedOn"
      description={t('acceptanceRateDescription')}
      facts={[
        ...(hasCall && ofCall > -1
          ? [t('percentSubmissionsAcceptedCategory', { percent: parseStat(ofCall) })]
          : []),
        ...(ofPublisher > -1
          ? [t('percentSubmissionsAcceptedPublisher', { percent: parseStat(ofPublisher) })]
          : []),
      ]}
    >
      <View style={[styles.box, { borderColor: colors.divider }]}>
        {hasCall ? <RateRow label={t('thisCall')} percent={ofCall} /> : null}
        <RateRow label={t('overall')} percent={ofPublisher} />
      </View>
    </InsightExplanation>
  );
}

function RateRow({ percent, label }: { readonly percent: number; readonly label: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.rate}>
        <Text size={32} weight={600}>
          {formatPercent(percent)}
        </Text>
        <Text color={colors.muted} size={12} weight={500}>
          {label}
        </Text>
      </View>
      {percent > -1 ? (
        <View style={styles.chances}>
          <Text color={colors.muted} size={12} weight={500}>
            {t('chances')}
          </Text>
          <Text color={getAcceptanceColor(percent, colors)} size={14} weight={600}>
            {t(getAcceptanceLabel(percent))}
          </Text>
          <GradientScoreBar score={percent / 20} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 20, padding: 20, borderWidth: 1, borderRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rate: { width: 120 },
  chances: { flex: 1, gap: 6 },
});
