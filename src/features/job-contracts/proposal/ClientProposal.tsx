import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { isJobPostClosed, isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { ChangeLogList } from '@/features/jobs/history/ChangeLogList';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { ChatButton } from '../status/ChatButton';
import { JobArchiveButton } from '../status/JobArchiveButton';
import { JobContractStatusInfo } from '../status/JobContractStatusInfo';
import { JobShortlistButton } from '../status/JobShortlistButton';
import { ApplicantModelCard } from './ApplicantModelCard';
import { ContractStaffInfo } from './ContractStaffInfo';
import { JobContractBidInfo } from './JobContractBidInfo';
import { JobProfileCardWithWork } from './JobProfileCardWithWork';
import { OtherApplications } from './OtherApplications';
import { ProposalActionBar } from './ProposalActionBar';
import type { ProposalProps } from './proposalProps';
import { ProposalSection } from './ProposalSection';
import { ProposalText } from './ProposalText';
import { RespondButton } from './RespondButton';
import { useActivityAnchor } from './useActivityAnchor';

/** An application as the client reads, sorts and answers it. */
export function ClientProposal({
  state,
  hasUnseenConversation,
  isVisible,
  onChat,
  onRefresh,
}: ProposalProps) {
  const { jobPost, contract, activity, bidHistory, onNegotiate } = state;
  const { isMobile } = useTheme();
  const [activityRef, showActivity] = useActivityAnchor();
  const { status, applicantProfile } = contract;
  const isOffered =
    status === 'offered_by_client' &&
    contract.moderationStatus !== 'rejected' &&
    !applicantProfile.blockStatus &&
    !hasLeftPelgra(applicantProfile);

  return (
    <View style={styles.column}>
      <SlideIn delay={32} key={status}>
        <JobContractStatusInfo
          {...state}
          combinedChangeLogEntries={activity}
          hasUnseenConversation={hasUnseenConversation}
          onChat={onChat}
          onShowActivity={showActivity}
          showNote
          showRespondCta={!isMobile}
        />
      </SlideIn>
      <ProposalSection title={t('applicantHeading')}>
        <JobProfileCardWithWork
          isOwner={false}
          onChat={onChat}
          profile={applicantProfile}
          showInstagramFollowerCount
        />
      </ProposalSection>
      <ApplicantModelCard onRefresh={onRefresh} profile={applicantProfile}>
        {isScoutingJobType(jobPost.jobType) ? null : (
          <ProposalSection
            edit={isOffered ? { label: t('editBid'), onPress: onNegotiate } : null}
            title={t('currentBidHeading')}
          >
            <JobContractBidInfo bidHistory={bidHistory} isClient jobPost={jobPost} />
          </ProposalSection>
        )}
        <ProposalText contract={contract} jobPost={jobPost} />
        {isMobile ? <ClientActions isVisible={isVisible} onChat={onChat} state={state} /> : null}
        <View collapsable={false} ref={activityRef}>
          <ProposalSection title={t('activity')}>
            <ChangeLogList changeLogs={activity} key={contract.version} />
          </ProposalSection>
        </View>
        <OtherApplications contract={contract} jobPost={jobPost} />
        <ContractStaffInfo contract={contract} />
      </ApplicantModelCard>
    </View>
  );
}

function ClientActions({ state, isVisible, onChat }: Pick<ProposalProps, 'state' | 'isVisible' | 'onChat'>) {
  const { jobPost, contract, clientStatus, onRespond, onArchive, onShortlist, onUndecided } = state;
  const [isArchived, isShortlisted] = [clientStatus === 'archived', clientStatus === 'shortlisted'];
  if (isJobPostClosed(jobPost) || hasLeftPelgra(contract.applicantProfile)) return null;
  if (contract.moderationStatus === 'rejected') return null;

  if (contract.status === 'offered_by_client') {
    return (
      <ProposalActionBar height={100} isVisible={isVisible}>
        <ChatButton onPress={onChat} toProfile={contract.applicantProfile} />
      </ProposalActionBar>
    );
  }
  if (contract.status !== 'proposed_by_applicant') return null;
  return (
    <ProposalActionBar height={48} isVisible={isVisible}>
      <View style={styles.actions}>
        <View style={styles.respond}>
          <RespondButton isClient onPress={onRespond} otherSide={contract.applicantProfile} />
        </View>
        <JobArchiveButton active={isArchived} onPress={isArchived ? onUndecided : onArchive} />
        <JobShortlistButton active={isShortlisted} onPress={isShortlisted ? onUndecided : onShortlist} />
      </View>
    </ProposalActionBar>
  );
}

const styles = StyleSheet.create({
  column: { gap: 35 },
  actions: { flexDirection: 'row', gap: 10 },
  respond: { flex: 1 },
});
