import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isJobContractOfferHot } from '@/domain/jobs/jobContractRules';
import { isJobPostEnded, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { ChangeLogList } from '@/features/jobs/history/ChangeLogList';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { ChatButton } from '../status/ChatButton';
import { JobContractStatusInfo } from '../status/JobContractStatusInfo';
import { JobContractBidInfo } from './JobContractBidInfo';
import { JobProfileCardWithWork } from './JobProfileCardWithWork';
import { OwnModelCard } from './OwnModelCard';
import { ProposalActionBar } from './ProposalActionBar';
import type { ProposalProps } from './proposalProps';
import { ProposalSection } from './ProposalSection';
import { ProposalText } from './ProposalText';
import { RespondButton } from './RespondButton';
import { useActivityAnchor } from './useActivityAnchor';

/** An application that was sent, as its applicant sees it. */
export function SentProposal({ state, hasUnseenConversation, isVisible, onChat, onRefresh }: ProposalProps) {
  const { jobPost, contract, activity, bidHistory, onRespond, onNegotiate, onEditDescription } = state;
  const { isMobile } = useTheme();
  const [activityRef, showActivity] = useActivityAnchor();
  const { status, moderationStatus } = contract;
  const isScouting = isScoutingJobType(jobPost.jobType);
  const isOver = isJobPostEnded(jobPost) || moderationStatus === 'rejected';
  const isOpen = !isOver && (status === 'proposed_by_applicant' || status === 'offered_by_client');
  const isEditable = isOpen && !jobPost.posterProfile.blockStatus; // nothing reaches a client across a block

  return (
    <View style={styles.column}>
      <SlideIn delay={32} key={contract.version}>
        <JobContractStatusInfo
          {...state}
          clientStatus={null}
          combinedChangeLogEntries={activity}
          hasUnseenConversation={hasUnseenConversation}
          onChat={onChat}
          onShowActivity={showActivity}
          showNote
          showRespondCta={!isMobile}
        />
      </SlideIn>
      {isScouting ? null : (
        <ProposalSection
          edit={isEditable ? { label: t('editBid'), onPress: onNegotiate } : null}
          title={t('currentBidHeading')}
        >
          <JobContractBidInfo bidHistory={bidHistory} isClient={false} jobPost={jobPost} />
        </ProposalSection>
      )}
      <ProposalText
        contract={contract}
        isOwn
        jobPost={jobPost}
        onEdit={isEditable ? onEditDescription : null}
      />
      {isMobile && isOpen ? (
        <ProposalActionBar height={status === 'offered_by_client' ? 48 : 100} isVisible={isVisible}>
          {status === 'offered_by_client' ? (
            <RespondButton
              isClient={false}
              isHot={isJobContractOfferHot(contract, bidHistory)}
              onPress={onRespond}
              otherSide={jobPost.posterProfile}
            />
          ) : (
            <ChatButton onPress={onChat} toProfile={jobPost.posterProfile} />
          )}
        </ProposalActionBar>
      ) : null}
      <OwnModelCard onRefresh={onRefresh} profile={contract.applicantProfile} />
      <ProposalSection title={t('yourProfile')}>
        <JobProfileCardWithWork
          isOwner
          profile={contract.applicantProfile}
          showInstagramFollowerCount={false}
        />
      </ProposalSection>
      <View collapsable={false} ref={activityRef}>
        <ProposalSection title={t('activity')}>
          <ChangeLogList changeLogs={activity} key={contract.version} />
        </ProposalSection>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 35 } });
