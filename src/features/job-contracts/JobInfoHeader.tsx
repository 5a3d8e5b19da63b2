import { StyleSheet, View } from 'react-native';

import { type TextKey, t } from '@/core/texts/translations';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import type { JobContract } from '@/domain/jobs/jobContract';
import { JobPaymentText } from '@/domain/jobs/JobPaymentText';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostRoute } from '@/domain/jobs/jobPostRoute';
import { isJobPostEnded, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import type { Profile } from '@/domain/profile/profile';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Link } from '@/ui/navigation/Link';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';
import { useIsTight } from '@/ui/theme/useTextScale';

interface JobInfoHeaderProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract | null;
  /** Whom the chat is with. */
  readonly recipientProfile?: Profile;
  /** What the chat leaves for it. */
  readonly maxHeight: number;
}

/** The job that a chat is about, over its messages. */
export function JobInfoHeader(props: JobInfoHeaderProps) {
  return (
    <DarkTheme>
      <SlideIn delay={32} style={styles.layer}>
        <JobInfoCard {...props} />
      </SlideIn>
    </DarkTheme>
  );
}

function JobInfoCard({ jobPost, contract, maxHeight }: JobInfoHeaderProps) {
  const { colors, isMobile } = useTheme();
  const route = contract
    ? getJobContractRoute({ jobPostSlug: jobPost.slug, contractId: contract.id })
    : getJobPostRoute(jobPost);

  return (
    <View
      style={[
        styles.column,
        { maxHeight, borderColor: colors.invertedBg, borderTopWidth: isMobile ? 5 : 10 },
      ]}
    >
      <Link {...route}>
        <View style={[styles.card, { backgroundColor: colors.bg, borderColor: colors.divider }]}>
          <View style={styles.job}>
            <JobPostTitleText
              lineHeight={1.2}
              numberOfLines={2}
              post={jobPost}
              secondaryColor={colors.fg}
              secondaryWeight={500}
              size={14}
            />
            <Payment contract={contract} jobPost={jobPost} />
          </View>
          <InertView inert style={styles.button}>
            <SimpleButton height={32} style="outline" textSize={13} textWeight={600}>
              {t(getLabel(jobPost, contract))}
            </SimpleButton>
          </InertView>
        </View>
      </Link>
    </View>
  );
}

function Payment({ jobPost, contract }: Pick<JobInfoHeaderProps, 'jobPost' | 'contract'>) {
  const { colors } = useTheme();
  const isTight = useIsTight();
  if (isScoutingJobType(jobPost.jobType)) return null;
  const bid = contract && contract.status !== 'draft' ? contract : null;

  return (
    <Text numberOfLines={1} size={12}>
      {/* A bid without a sum asks for none; a post without one leaves it open. */}
      <JobPaymentText isPaidAmountRequired={bid !== null} paymentRec={bid ?? jobPost} textSize={12} />
      {bid?.isPaid && !isTight ? (
        <Text color={colors.semiMuted} size={12} weight={500}>
          {`  ${t('currentBid')}`}
        </Text>
      ) : null}
    </Text>
  );
}

/** What a press leads to. */
function getLabel(jobPost: JobPost, contract: Pick<JobContract, 'status'> | null): TextKey {
  if (!contract) return 'viewPost';
  if (isJobPostEnded(jobPost)) return 'postClosed';
  if (contract.status.startsWith('withdrawn_')) return 'withdrawn';
  return isScoutingJobType(jobPost.jobType) ? 'view' : 'viewProposal';
}

const styles = StyleSheet.create({
  layer: { width: '100%', alignItems: 'center' },
  column: { width: '100%', maxWidth: 450, paddingHorizontal: 15, overflow: 'hidden' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    pointerEvents: 'none',
  },
  job: { flex: 1, gap: 5 },
  button: { width: 130 },
});
