import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/texts/translations';
import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import type { JobBidHistoryEntry } from '@/domain/jobs/jobPaymentHistory';
import { getJobPaymentInfo, jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import { JobPaymentText } from '@/domain/jobs/JobPaymentText';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface JobContractBidInfoProps {
  readonly jobPost: JobPost;
  /** The newest first; the post's budget ends it. */
  readonly bidHistory: readonly JobBidHistoryEntry[];
  readonly isClient: boolean;
}

/** The bid that stands, and the one that it replaced. */
export function JobContractBidInfo({ jobPost, bidHistory, isClient }: JobContractBidInfoProps) {
  const { colors } = useTheme();
  const [current, previous] = bidHistory;
  if (!current) return null;

  const budget = getJobPaymentInfo(jobPost);
  const isPreviousShown =
    previous &&
    !jobPaymentInfoEquals(current.paymentInfo, previous.paymentInfo) &&
    !(previous.paymentInfo.isPaid && previous.paymentInfo.rateType === 'negotiable');
  return (
    <View style={styles.row}>
      <View accessible style={styles.bid}>
        <JobPaymentText isPaidAmountRequired paymentRec={current.paymentInfo} textSize={18} />
        <Text color={colors.semiMuted} size={12}>
          {t(getBidLabel(current, budget, { isClient, isCurrent: true }))}
        </Text>
      </View>
      {isPreviousShown ? (
        <View accessible style={styles.bid}>
          <Text color={colors.semiMuted} size={18} textDecoration="line-through" weight={500}>
            {formatJobPaymentText(previous.paymentInfo)}
          </Text>
          <Text color={colors.semiMuted} size={12}>
            {t(getBidLabel(previous, budget, { isClient, isCurrent: false }))}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/** Whose bid it is, as one of the two sides says it. */
function getBidLabel(
  { paymentInfo, isApplicant }: Pick<JobBidHistoryEntry, 'paymentInfo' | 'isApplicant'>,
  budget: JobPaymentInfo,
  { isClient, isCurrent }: { readonly isClient: boolean; readonly isCurrent: boolean },
): TextKey {
  if (jobPaymentInfoEquals(paymentInfo, budget)) return isClient ? 'yourBudgetLabel' : 'clientsBudgetLabel';
  if (isApplicant) {
    if (isClient) return isCurrent ? 'applicantsOffer' : 'applicantsPreviousOffer';
    return isCurrent ? 'yourProposal' : 'yourPreviousProposal';
  }
  if (isClient) return isCurrent ? 'yourOffer' : 'yourPreviousOffer';
  return isCurrent ? 'clientsOffer' : 'clientsPreviousOffer';
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 30 }, bid: { flexShrink: 1, gap: 4 } });
