import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { timeAgo } from '@/core/texts/dates';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { formatJobPaymentText } from '@/domain/jobs/formatJobPaymentText';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getLatestValidChangeLogItem } from '@/domain/jobs/jobContractRules';
import { isJobContractUnseenByApplicant } from '@/domain/jobs/jobContractUnseen';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { getJobTypeLabel } from '@/domain/jobs/jobPostTitle';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { BlueDot } from '@/ui/controls/BlueDot';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getActivityItemText } from './getActivityItemText';
import { HeadshotWithStatus } from './HeadshotWithStatus';

/** An application of the member's: for what, for whom, and what happened last. */
export const AppliedJobRow = memo(function AppliedJobRow({ contract }: { readonly contract: JobContract }) {
  const { post } = contract;
  if (!post) throw new InvariantError('Missing job post in contract');
  const { colors } = useTheme();
  const { posterProfile: client } = post;
  const isUnseen = isJobContractUnseenByApplicant(contract);
  const entry = getLatestValidChangeLogItem(contract);
  const activity = getActivityItemText(entry, contract, post)?.replaceAll(/[\r\n]+/g, ' ');
  const hasAmount = contract.isPaid && contract.rateType !== 'negotiable' && !isScoutingJobType(post.jobType);
  const age = useAsTimePasses(() =>
    timeAgo({ date: entry?.dateCreated ?? contract.dateCreated, suffix: '' }),
  );

  return (
    <Link
      {...getJobContractRoute({ jobPostSlug: post.slug, contractId: contract.id })}
      style={[
        styles.row,
        { borderColor: colors.divider, backgroundColor: isUnseen ? colors.unseenContentBg : undefined },
      ]}
    >
      <HeadshotWithStatus contract={contract} post={post} profile={client} size={60} />
      <View style={styles.words}>
        <Text numberOfLines={1} size={15} weight={isUnseen ? 600 : 500}>
          {getJobTypeLabel(post.jobType)}
        </Text>
        <Text numberOfLines={1} size={12} weight={isUnseen ? 500 : 400}>
          {hasAmount ? (
            <Text color={colors.jobPayment}>
              {formatJobPaymentText(contract, { isPaidAmountRequired: true })}
            </Text>
          ) : null}
          {hasAmount ? ' · ' : null}
          {getCleanProfileName(client)}
        </Text>
        <Text color={colors.muted} numberOfLines={1} size={12}>
          {age}
          {activity ? ` · ${activity}` : null}
        </Text>
      </View>
      {isUnseen ? <BlueDot /> : null}
    </Link>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    padding: 12,
    borderBottomWidth: 1,
  },
  words: { flex: 1, gap: 4 },
});
