import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobContractModerationStatus } from '@/core/vocabulary/enums';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import type { JobContractAndPost } from '@/domain/jobs/jobContractApi';
import { ApplicantCard } from '@/features/job-contracts/applicants/ApplicantCard';
import { useJobContractModerationActions } from '@/features/job-contracts/state/useJobContractModerationActions';
import { JobProfileCardWork } from '@/features/jobs/card/JobProfileCardWork';
import { IconButton } from '@/ui/controls/IconButton';
import { CheckCircleIcon } from '@/ui/icons/CheckCircleIcon';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { Link } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

interface ReviewedContractRowProps extends JobContractAndPost {
  /** The one that the list is about. */
  readonly moderationStatus: JobContractModerationStatus;
  readonly refreshKey: string;
  readonly onDecided: () => void;
}

/** An application, with what our team can make of it. */
export function ReviewedContractRow(props: ReviewedContractRowProps) {
  const { contract, post, moderationStatus, refreshKey, onDecided } = props;
  const { colors } = useTheme();
  const { approve, reject, markUnderReview } = useJobContractModerationActions();
  const decide = (action: typeof approve) => () => void action(contract).then(onDecided);
  const route = getJobContractRoute({
    jobPostSlug: post.slug,
    contractId: contract.id,
    moderationStatus,
    refreshKey,
  });

  return (
    <View style={[styles.row, { borderColor: colors.divider }]}>
      <Link {...route} style={styles.card}>
        <ApplicantCard contract={contract} post={post} unseen={false} />
      </Link>
      <JobProfileCardWork profile={contract.applicantProfile} showDigitals size="large" />
      <View style={styles.buttons}>
        {contract.moderationStatus === 'under_review' ? null : (
          <IconButton
            bg={colors.warningBg}
            box={30}
            color={colors.warningFg}
            icon={FollowedIcon}
            label={t('markUnderReview')}
            onPress={decide(markUnderReview)}
            size={16}
          />
        )}
        {contract.moderationStatus === 'approved' ? null : (
          <IconButton box={30} label={t('approve')} onPress={decide(approve)}>
            <CheckCircleIcon bg={colors.successText2} color={colors.bg} size={30} />
          </IconButton>
        )}
        {contract.moderationStatus === 'rejected' ? null : (
          <IconButton
            bg={colors.destructiveFg}
            box={30}
            icon={XThickIcon}
            label={t('reject')}
            onPress={decide(reject)}
            size={16}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: 500,
    minHeight: 237,
    alignSelf: 'center',
    marginBottom: 15,
    paddingBottom: 15,
    borderBottomWidth: 1,
  },
  card: { paddingVertical: 12 },
  buttons: { position: 'absolute', top: 12, right: 0, flexDirection: 'row', gap: 12 },
});
