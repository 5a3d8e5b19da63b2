import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { formatJobPaymentText, isPaidJob } from '@/domain/jobs/formatJobPaymentText';
import type { JobContract } from '@/domain/jobs/jobContract';
import { jobPaymentInfoEquals } from '@/domain/jobs/jobPaymentInfo';
import type { JobPaymentInfo, JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import { JobAttachmentPreviewList } from '@/features/jobs/detail/description/JobAttachmentPreviewList';
import { RichContent } from '@/features/rich-text/links/RichContent';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ChatBubble } from '../chat/ChatBubble';
import type { ChatJobActivity } from '../conversation/chatItems';

interface InitialProposalProps {
  readonly isSelf: boolean;
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly activity: ChatJobActivity;
  readonly maxWidth: number;
}

const LONG_MESSAGE = 300;

/** The proposal that a talk about a job began with. */
export function ChatJobActivityInitialProposalContent(props: InitialProposalProps) {
  const { isSelf, jobPost, contract, activity, maxWidth } = props;
  const { colors } = useTheme();
  const { initialMessage, attachments } = contract;
  const isScouting = isScoutingJobType(jobPost.jobType);
  const { paymentInfo } = activity;
  const firstBid = paymentInfo && !jobPaymentInfoEquals(paymentInfo, contract) ? paymentInfo : null;

  return (
    <ChatBubble
      align={isSelf ? 'right' : 'left'}
      bg={colors.bg}
      borderColor={colors.divider}
      colors={colors}
      isSelf={false}
      maxWidth={maxWidth}
    >
      <View style={styles.column}>
        <View style={styles.title}>
          <Text lineHeight={1.3} size={15} weight={600}>
            {isScouting ? 'Application' : 'Proposal'}
          </Text>
          <JobPostTitleText
            post={jobPost}
            primaryColor={colors.semiMuted}
            primaryWeight={500}
            secondaryColor={colors.semiMuted}
            secondaryWeight={500}
            size={12}
          />
        </View>
        {isScouting ? null : (
          <View style={styles.bids}>
            <Bid label={t('currentBid')} payment={contract} />
            {firstBid ? <Bid isOld label={t('originalBid')} payment={firstBid} /> : null}
          </View>
        )}
        {initialMessage ? (
          <ContentWithShowMore bg={colors.bg} enabled={initialMessage.length > LONG_MESSAGE} maxHeight={150}>
            <RichContent color={colors.fg} size={15} text={initialMessage.trim()} />
          </ContentWithShowMore>
        ) : null}
        {attachments.length > 0 ? (
          <JobAttachmentPreviewList
            attachments={attachments}
            itemHeight={65}
            itemWidth={50}
            jobPostSlug={jobPost.slug}
          />
        ) : null}
        <View style={[styles.view, { borderColor: colors.divider }]}>
          <Text center size={13} weight={600}>
            {t('view')}
          </Text>
        </View>
      </View>
    </ChatBubble>
  );
}

interface BidProps {
  readonly label: string;
  readonly payment: JobPaymentInfo;
  readonly isOld?: boolean;
}

function Bid({ label, payment, isOld = false }: BidProps) {
  const { colors } = useTheme();
  const isPaid = isPaidJob(payment, { isPaidAmountRequired: true });
  return (
    <View>
      <Text
        color={isOld ? colors.semiMuted : isPaid ? colors.jobPayment : colors.jobUnpaid}
        size={15}
        textDecoration={isOld ? 'line-through' : undefined}
        weight={isOld ? 500 : 600}
      >
        {formatJobPaymentText(payment, { isPaidAmountRequired: true })}
      </Text>
      <Text color={colors.semiMuted} size={12}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { minWidth: 240, gap: 20 },
  title: { gap: 2 },
  bids: { flexDirection: 'row', gap: 20 },
  view: { height: 32, justifyContent: 'center', borderWidth: 1, borderRadius: 16 },
});
