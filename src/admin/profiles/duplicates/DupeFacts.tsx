import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileDupeReport } from '@/features/profile/profileDupe';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { toPercent, toPoints } from './dupeRules';

interface DupeFactsProps {
  readonly report: ProfileDupeReport;
  /** What stands against joining the two. */
  readonly obstacles: readonly string[];
  readonly obstacleColor?: string;
  readonly formatMatchReason?: (reason: string) => string;
}

/** What speaks for two profiles being one person's, and against joining them. */
export function DupeFacts({ report, obstacles, obstacleColor, formatMatchReason }: DupeFactsProps) {
  const { colors } = useTheme();
  const { confidenceScore, searchResult } = report;
  const factors: Readonly<Record<string, number>> = { ...report.confidenceScoreFactors };
  return (
    <>
      {obstacles.length > 0 ? (
        <View>
          <Text color={colors.destructiveFg} weight={600}>
            {t('profilesCannotBeMerged')}
          </Text>
          {obstacles.map((reason) => (
            <Text color={obstacleColor} key={reason}>
              {reason}
            </Text>
          ))}
        </View>
      ) : null}
      <View>
        <Text weight={600}>{t('dupeConfidence', { percent: toPercent(confidenceScore) })}</Text>
        {Object.entries(factors).map(([name, value]) => (
          <View key={name} style={styles.factor}>
            <Text align="right" style={styles.value}>
              {toPoints(value)}
            </Text>
            <Text color={colors.semiMuted}>{name}</Text>
          </View>
        ))}
      </View>
      {searchResult ? (
        <View>
          <Text weight={600}>{t('searchMatch', { percent: toPercent(searchResult.matchScore) })}</Text>
          {searchResult.matchReasons.map((reason) => (
            <Text color={colors.semiMuted} key={reason}>
              {formatMatchReason ? formatMatchReason(reason) : reason}
            </Text>
          ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  factor: { flexDirection: 'row', gap: 8 },
  value: { width: 35 },
});
