import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { hasLeftPelgra } from '@/domain/profile/profileRules';
import { getClosedText } from '@/features/jobs/detail/actions/getClosedText';
import { EditableAttachments } from '@/features/jobs/inputs/attachments/EditableAttachments';
import { BlockedStatusInfo } from '@/features/people/BlockedStatusInfo';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Textarea } from '@/ui/controls/Textarea';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { KeyboardSpacer, useKeyboardShowing } from '@/ui/scrolling/KeyboardSpacer';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { LightTheme } from '@/ui/theme/themes';

import { JobContractBidEditor } from '../bid/JobContractBidEditor';
import { JobProfileCardWithWork } from '../proposal/JobProfileCardWithWork';
import { OwnModelCard } from '../proposal/OwnModelCard';
import { ProposalActionBar } from '../proposal/ProposalActionBar';
import type { ProposalProps } from '../proposal/proposalProps';
import { ProposalSection } from '../proposal/ProposalSection';
import { CommunityGuidelinesModal } from './CommunityGuidelinesModal';
import { useDiscardProposal } from './useDiscardProposal';
import { useProposalForm } from './useProposalForm';
import { useReopeningWatcher } from './useReopeningWatcher';
import { useSendProposal } from './useSendProposal';

interface DraftProposalEditorProps extends ProposalProps {
  /** As it was when the member opened it. */
  readonly contract: JobContract;
}

/** Writes a proposal. Whatever the member changes is saved when they pause. */
export function DraftProposalEditor(props: DraftProposalEditorProps) {
  const { state, isVisible, onChat, onRefresh } = props;
  const { jobPost } = state;
  const [contract] = useState(props.contract);
  const form = useProposalForm(contract, state);
  const { bidOptions, payment } = form;
  const isKeyboardShowing = useKeyboardShowing();
  const isScouting = isScoutingJobType(jobPost.jobType);
  const isClosed = getClosedText(jobPost, { isClient: false }) !== null;
  useReopeningWatcher(jobPost, onRefresh);

  const { isBusy, isAsking, start, agree, disagree, saveForLater } = useSendProposal({
    draft: form.draft,
    jobPost,
    isPaid: payment?.isPaid === true,
    onRefresh,
  });

  return (
    <View style={styles.column}>
      {isClosed ? (
        <ClosedNotice contract={contract} disabled={isBusy} jobPost={jobPost} onRefresh={onRefresh} />
      ) : null}
      {isScouting ? null : (
        <ProposalSection note={{ icon: PrivateIcon, text: t('privateBid') }} title={t('yourBid')}>
          {bidOptions.length === 1 && !hasLeftPelgra(jobPost.posterProfile) ? (
            <ChatAdvice onChat={onChat} />
          ) : null}
          <JobContractBidEditor
            bidOpts={bidOptions}
            defaultBidType={form.defaultBidType}
            isClient={false}
            key={form.bidKey}
            onChange={form.setBid}
          />
        </ProposalSection>
      )}
      <ProposalSection title={t(isScouting ? 'introduceYourself' : 'proposalDetails')}>
        <LightTheme>
          <Textarea
            accessibilityLabel={t('yourMessage')}
            maxHeight={200}
            minHeight={100}
            onChange={form.setMessage}
            placeholder={t(isScouting ? 'sayHiAndIntroduce' : 'sayWhyYouFit')}
            value={form.message}
          />
        </LightTheme>
        <EditableAttachments {...form.files} addButtonPosition="bottom" />
      </ProposalSection>
      <OwnModelCard onRefresh={onRefresh} profile={contract.applicantProfile} />
      <ProposalSection subtitle={t('includedInProposal')} title={t('yourProfile')}>
        <JobProfileCardWithWork
          isOwner
          profile={contract.applicantProfile}
          showInstagramFollowerCount={false}
        />
      </ProposalSection>
      <KeyboardSpacer />
      {isClosed ? null : (
        <ProposalActionBar height={100} isAboveKeyboard isVisible={isVisible}>
          {jobPost.posterProfile.blockStatus ? (
            <BlockedStatusInfo height={48} profile={jobPost.posterProfile} />
          ) : (
            <SimpleButton
              disabled={isBusy}
              loading={isBusy}
              onPress={() => void start()}
              style="primary"
              textWeight={600}
            >
              {t(isScouting ? 'submitApplication' : 'sendProposal')}
            </SimpleButton>
          )}
          {isKeyboardShowing ? null : (
            <UnderlineButton disabled={isBusy} onPress={() => void saveForLater()}>
              {t('saveProposalForLater')}
            </UnderlineButton>
          )}
        </ProposalActionBar>
      )}
      {isAsking ? (
        <CommunityGuidelinesModal isClient={false} jobPost={jobPost} onAgree={agree} onDisagree={disagree} />
      ) : null}
    </View>
  );
}

function ChatAdvice({ onChat }: Pick<ProposalProps, 'onChat'>) {
  return (
    <View style={styles.advice}>
      <Text>{t('notSureWhatToCharge')}</Text>
      <Pressable accessibilityRole="button" hitSlop={13} onPress={onChat}>
        <Text textDecoration="underline">{t('chatWithTheClient')}</Text>
      </Pressable>
    </View>
  );
}

interface ClosedNoticeProps {
  readonly jobPost: JobPost;
  readonly contract: JobContract;
  readonly disabled: boolean;
  readonly onRefresh: () => unknown;
}

function ClosedNotice({ jobPost, contract, disabled, onRefresh }: ClosedNoticeProps) {
  const [isDiscarding, discard] = useDiscardProposal(jobPost, contract, onRefresh);
  return (
    <AlertBox type="warning">
      <View style={styles.closed}>
        <Text size={15}>{t('applicationsHaveClosed')}</Text>
        <SimpleButton
          disabled={disabled || isDiscarding}
          height={36}
          loading={isDiscarding}
          onPress={() => void discard()}
          style="outline"
        >
          {t('discardProposal')}
        </SimpleButton>
      </View>
    </AlertBox>
  );
}

const styles = StyleSheet.create({
  column: { gap: 35 },
  closed: { gap: 10 },
  advice: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
