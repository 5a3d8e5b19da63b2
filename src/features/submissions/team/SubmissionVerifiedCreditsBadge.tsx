import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SubmissionVerifiedCreditsBadgeProps {
  readonly verifiedCount: number;
  readonly totalCount: number;
}

/** Whether everybody credited in a submission has claimed their profile. */
export function SubmissionVerifiedCreditsBadge(props: SubmissionVerifiedCreditsBadgeProps) {
  const { verifiedCount, totalCount } = props;
  const { colors } = useTheme();

  if (verifiedCount === totalCount) {
    return (
      <View style={[styles.badge, styles.pill, { borderColor: colors.divider }]}>
        <CheckThickIcon color={colors.mutedText} size={12} />
        <Text color={colors.mutedText} size={12} weight={500}>
          {t('verified')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.badge}>
      <ErrorFilledIcon color={colors.semiMuted} size={16} />
      <Text color={colors.semiMuted} size={12} weight={500}>
        {t('countUnverified', { count: totalCount - verifiedCount })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 30 },
  pill: { paddingHorizontal: 10, borderWidth: 1, borderRadius: 15 },
});
