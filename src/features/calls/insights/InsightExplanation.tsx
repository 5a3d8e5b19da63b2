import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DEFAULT_PUBLISHER_STATS_DAYS_AGO } from './publisherStatsApi';

interface InsightExplanationProps {
  /** The figures themselves. */
  readonly children: ReactNode;
  readonly facts: readonly string[];
  readonly about: string;
  readonly description: string;
  readonly basedOn: 'acceptanceStatsBasedOn' | 'submissionVolumeStatsBasedOn';
}

/** A figure in words: what it says about this publisher, and about publishers at all. */
export function InsightExplanation(props: InsightExplanationProps) {
  const { children, facts, about, description, basedOn } = props;
  const { colors } = useTheme();
  return (
    <View style={styles.content}>
      {children}
      <View style={styles.lines}>
        {facts.map((fact) => (
          <Text color={colors.semiMuted} key={fact} lineHeight={1.5} size={14}>
            {`· ${fact}`}
          </Text>
        ))}
      </View>
      <View style={styles.lines}>
        <Text accessibilityRole="header" size={16} weight={500}>
          {about}
        </Text>
        <Text color={colors.semiMuted} lineHeight={1.5} size={14}>
          {description}
        </Text>
        <Text color={colors.muted} size={12}>
          {t(basedOn, { days: DEFAULT_PUBLISHER_STATS_DAYS_AGO })}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 30, paddingHorizontal: 30, paddingBottom: 60 },
  lines: { gap: 12 },
});
