import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import type { Profile } from '@/domain/profile/profile';
import { useToggleState } from '@/ui/controls/useToggleState';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { SubmissionStats } from '../info/adminModeProfileInfo';
import { SubmissionsCreditedOnListModal } from '../submissions/SubmissionsCreditedOnListModal';
import { getDecisionCounts } from './submissionCounts';

interface SubmissionStatsDisplayProps {
  readonly stats: SubmissionStats;
  readonly profile: Profile;
}

/** What became of the works that a member sent to magazines, and what it cost them. */
export function SubmissionStatsDisplay({ stats, profile }: SubmissionStatsDisplayProps) {
  const { colors } = useTheme();
  const [isListOpen, , openList, closeList] = useToggleState(false);
  const { submissionStatusCounts, submissionsCreditedOnCount, totalAmountSpent, totalAmountRefunded } = stats;
  const { accepted, rejected, other } = getDecisionCounts(submissionStatusCounts);
  const open = submissionStatusCounts.filter(
    ({ status }) => status === 'unfinished' || status === 'canceled',
  );

  return (
    <View style={styles.lines}>
      <View style={styles.row}>
        <Text color={colors.muted} weight={500}>
          <Text color={accepted > 0 ? colors.successText : colors.muted}>{accepted}</Text>
          {' / '}
          <Text color={rejected > 0 ? colors.destructiveFg : colors.muted}>{rejected}</Text>
          {` / ${other}`}
        </Text>
        {totalAmountSpent ? (
          <View style={[styles.badge, { backgroundColor: colors.successText }]}>
            <Text color={colors.defaultButtonFg} size={12} weight={600}>
              {formatCurrencyAmount(totalAmountSpent, USD_SYMBOL)}
            </Text>
          </View>
        ) : null}
      </View>
      <Pressable accessibilityRole="button" hitSlop={{ top: 14, bottom: 14 }} onPress={openList}>
        <Text
          color={submissionsCreditedOnCount > 0 ? colors.fg : colors.semiMuted}
          textDecoration="underline"
        >
          {t('creditedOn', { count: submissionsCreditedOnCount })}
        </Text>
      </Pressable>
      <Text color={colors.semiMuted}>
        {t('refundedAmount', { amount: formatCurrencyAmount(totalAmountRefunded, USD_SYMBOL) })}
      </Text>
      {open.map(({ status, count }) => (
        <Text color={colors.semiMuted} key={status}>
          {count} {status}
        </Text>
      ))}
      {isListOpen ? (
        <SubmissionsCreditedOnListModal
          onClose={closeList}
          profile={profile}
          title={`${t('totalSubmissionsCreditedOn')} (${submissionsCreditedOnCount})`}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 10 },
});
