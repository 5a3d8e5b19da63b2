import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { JobContractClientStatus } from '@/core/vocabulary/enums';
import type { JobContract } from '@/domain/jobs/jobContract';
import {
  jobContractMessagesUnseenByApplicant,
  jobContractMessagesUnseenByClient,
} from '@/domain/jobs/jobContractUnseen';
import type { JobBidHistoryEntry } from '@/domain/jobs/jobPaymentHistory';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isJobClient } from '@/domain/jobs/jobPostRules';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';
import { BlockedStatusInfo } from '@/features/people/BlockedStatusInfo';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Portal } from '@/ui/dialogs/Portal';
import {
  JOBS_CLIENT_FILTERED_APPLICATIONS_ARTICLE_ID,
  JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID,
} from '@/ui/help/helpArticles';
import { Confetti } from '@/ui/media/Confetti';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getContractSituation } from './contractSituation';
import { JobContractStatusCard } from './JobContractStatusCard';
import { NOTICE_BG } from './statusColors';
import type { ContractStatusHandlers } from './statusHandlers';
import { StatusNotice } from './StatusNotice';
import { UnseenMessages } from './UnseenMessages';
import { useAcceptanceConfetti } from './useAcceptanceConfetti';

interface JobContractStatusInfoProps extends ContractStatusHandlers {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  /** How the client sorted the application; null for the applicant. */
  readonly clientStatus: JobContractClientStatus | null;
  /** The newest first. */
  readonly bidHistory: readonly JobBidHistoryEntry[];
  readonly combinedChangeLogEntries: readonly ChangeLogEntryProps[] | null;
  /** `false` where the screen has a button of its own to respond. */
  readonly showRespondCta: boolean;
  readonly showNote: boolean;
  readonly hasUnseenConversation: boolean;
  /** For a press on the card, where there is nothing to respond to. */
  readonly onPressFallback?: () => void;
}

/** Tells a side of a contract where it stands, above all that keeps it from going on. */
export function JobContractStatusInfo(props: JobContractStatusInfoProps) {
  const { jobPost, contract, clientStatus, bidHistory, onChat, onUnfilter, onApprove, onReject } = props;
  const { colors } = useTheme();
  const session = useSession();
  const isCelebrated = useAcceptanceConfetti(contract);
  const isClient = isJobClient(jobPost, session);
  const otherSide = isClient ? contract.applicantProfile : jobPost.posterProfile;
  const isBlocked = Boolean(otherSide.blockStatus);
  const situation = getContractSituation(jobPost, contract, bidHistory, isClient);
  const hasNewMessages =
    props.hasUnseenConversation ||
    (isClient ? jobContractMessagesUnseenByClient : jobContractMessagesUnseenByApplicant)(contract);

  return (
    <View style={styles.blocks}>
      {isBlocked ? <BlockedStatusInfo bg={NOTICE_BG} height={48} profile={otherSide} /> : null}
      {!isClient && situation.hasOtherLeft ? (
        <View style={styles.bar}>
          <Text center size={16} weight={600}>
            {t('clientLeft')}
          </Text>
        </View>
      ) : null}
      {isClient && clientStatus === 'filtered' ? (
        <StatusNotice
          articleId={JOBS_CLIENT_FILTERED_APPLICATIONS_ARTICLE_ID}
          bg={NOTICE_BG}
          emoji="🛡️"
          text={t('applicationFilteredText')}
          title={t('applicationFiltered')}
        >
          <SimpleButton height={32} onPress={() => onUnfilter?.()} style="outline" textSize={14}>
            {t('unmarkFiltered')}
          </SimpleButton>
        </StatusNotice>
      ) : null}
      {isClient && contract.moderationStatus === 'under_review' ? (
        <StatusNotice
          articleId={JOBS_UNDER_REVIEW_JOB_POST_ARTICLE_ID}
          bg={colors.panel1}
          emoji="🔍"
          text={t('applicationUnderReviewText')}
          title={t('underReview')}
        >
          {isSupportAdmin(session) ? (
            <EvenlySplitRow spacer={10}>
              <SimpleButton bg={colors.approveButtonBg} onPress={() => onApprove?.()} style="filled">
                {t('approve')}
              </SimpleButton>
              <SimpleButton bg={colors.rejectButtonBg} onPress={() => onReject?.()} style="filled">
                {t('reject')}
              </SimpleButton>
            </EvenlySplitRow>
          ) : null}
        </StatusNotice>
      ) : null}
      {onChat && hasNewMessages ? (
        <UnseenMessages
          date={isClient ? contract.dateApplicantLastMessaged : contract.dateClientLastMessaged}
          onChat={onChat}
        />
      ) : null}
      <JobContractStatusCard {...props} isBlocked={isBlocked} situation={situation} />
      {isCelebrated && !situation.hasOtherLeft ? (
        <Portal>
          <Confetti />
        </Portal>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 15 },
  bar: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: NOTICE_BG,
  },
});
