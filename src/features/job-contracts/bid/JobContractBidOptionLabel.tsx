import { StyleSheet, View } from 'react-native';

import { type TextKey, t } from '@/core/texts/translations';
import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { JobContractBidType } from './getJobContractBidOptions';

interface BidLabelProps {
  readonly bidType: JobContractBidType;
  readonly paymentInfo: JobPaymentInfo | null;
  readonly isClient: boolean;
}

const LABELS: Readonly<Record<Exclude<JobContractBidType, 'budget'>, TextKey>> = {
  current: 'currentBidOption',
  midpoint: 'meetInTheMiddle',
  custom: 'customBid',
};

export function getJobContractBidTypeLabel({ bidType, paymentInfo, isClient }: BidLabelProps): string {
  if (bidType !== 'budget') return t(LABELS[bidType]);
  if (!paymentInfo?.isPaid) return t('unpaidCollaboration');
  return t(isClient ? 'yourBudget' : 'clientsBudget');
}

/** A bid to choose: the sum, and where it comes from. */
export function JobContractBidOptionLabel(props: BidLabelProps) {
  const { colors } = useTheme();
  const label = getJobContractBidTypeLabel(props);
  if (!props.paymentInfo?.isPaid) {
    return (
      <Text size={16} weight={500}>
        {label}
      </Text>
    );
  }
  return (
    <View style={styles.line}>
      <Text color={colors.jobPayment} size={16} weight={600}>
        {formatJobPaymentText(props.paymentInfo)}
      </Text>
      <Text color={colors.muted} size={14} weight={500}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // With cents, both don't fit side by side.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
});
