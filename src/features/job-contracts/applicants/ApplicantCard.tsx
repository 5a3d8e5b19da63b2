import { StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getLatestValidChangeLogItem } from '@/domain/jobs/jobContractRules';
import { getPaymentCents } from '@/domain/jobs/jobPaymentInfo';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { HeadshotWithStatus } from '@/features/jobs/applied/HeadshotWithStatus';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getJobContractLatestActivityTextForClient } from '../getJobContractLatestActivityTextForClient';

interface ApplicantCardProps {
  readonly contract: JobContract;
  readonly post: JobPost;
  readonly unseen: boolean;
}

/** Who applied, what they ask for, and what happened last. */
export function ApplicantCard({ contract, post, unseen }: ApplicantCardProps) {
  const { colors } = useTheme();
  const { applicantProfile: applicant } = contract;
  const hasAmount = getPaymentCents(contract) !== 0;
  const isBidShown =
    !isScoutingJobType(post.jobType) && // nobody was asked for a price
    (contract.isPaid || post.isPaid) &&
    !(contract.rateType === 'negotiable' && hasAmount);
  const latestItem = getLatestValidChangeLogItem(contract);
  const activity = getJobContractLatestActivityTextForClient({ latestItem, contract, post });
  const age = useAsTimePasses(() =>
    timeAgo({ date: latestItem?.dateCreated ?? contract.dateCreated, suffix: '' }),
  );

  return (
    <View style={styles.row}>
      <HeadshotWithStatus contract={contract} post={post} profile={applicant} size={40} />
      <View style={styles.words}>
        <View style={styles.name}>
          <Text numberOfLines={1} size={15} style={styles.shrinking} weight={600}>
            {getCleanProfileName(applicant)}
          </Text>
          {applicant.blockStatus ? (
            <View style={styles.blocked}>
              <BlockIcon color={colors.destructiveFg} size={12} />
              <Text color={colors.destructiveFg} size={12}>
                {t('blocked')}
              </Text>
            </View>
          ) : null}
        </View>
        <Differences contract={contract} post={post} />
        {isBidShown ? (
          <Text
            color={contract.isPaid && hasAmount ? colors.jobPayment : colors.jobUnpaid}
            numberOfLines={1}
            size={11}
            weight={500}
          >
            {formatJobPaymentText(contract, { isPaidAmountRequired: true })}
          </Text>
        ) : null}
        <Text
          color={unseen ? colors.accentLight : colors.muted}
          numberOfLines={1}
          size={11}
          weight={unseen ? 500 : 400}
        >
          {[age, activity?.replaceAll(/[\r\n]+/g, ' ')].filter(Boolean).join(' · ')}
        </Text>
      </View>
    </View>
  );
}

/** How widely the applicant is known, and where they are not what the post seeks. */
function Differences({
  contract: { applicantProfile: applicant },
  post,
}: Omit<ApplicantCardProps, 'unseen'>) {
  const { colors } = useTheme();
  const followerCount = applicant.social?.instagramFollowerCount;
  const isElsewhere = applicant.cityName !== (post.targetLocation?.displayName ?? null);
  const texts = [
    followerCount ? formatCount(followerCount, { cleaner: true }) : null,
    applicant.defaultSpecialtyName === post.specialtyName ? null : applicant.defaultSpecialtyName,
    isElsewhere ? applicant.cityName : null,
  ].filter(Boolean);
  if (texts.length === 0) return null;

  return (
    <View style={styles.facts}>
      {followerCount ? <InstagramIcon color={colors.semiMuted} size={12} /> : null}
      <Text color={colors.semiMuted} numberOfLines={1} size={12} style={styles.shrinking}>
        {texts.join(' · ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 3, paddingRight: 100 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  blocked: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
});
