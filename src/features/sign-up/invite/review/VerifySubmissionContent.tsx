import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { getCleanName, getFirstName } from '@/domain/profile/profileNames';
import type { Submission } from '@/domain/submissions/submission';
import type { Work } from '@/domain/works/work';
import type { Invite } from '@/features/network/invite';
import { SendMessageDialog } from '@/features/people/SendMessageDialog';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { followInviteSender } from '../accept/followInviteSender';
import { reviewCredits } from './creditReview';
import { EditCreditsModal } from './EditCreditsModal';
import { VerifyCreditGroup } from './VerifyCreditGroup';

interface VerifySubmissionContentProps {
  readonly viewerSession: LoggedInSession;
  readonly invite: Pick<Invite, 'sender'>;
  readonly submission: Pick<Submission, 'submitter'>;
  readonly submissionWorks: readonly Work[];
  /** The member is on the way to the next screen. */
  readonly navigating: boolean;
  /** Loads the invite again, and with it the works. */
  readonly onRefresh: () => Promise<void>;
  readonly onContinue: () => void;
}

/** Shows a member how they are credited on works that somebody sent to a magazine. */
export function VerifySubmissionContent(props: VerifySubmissionContentProps) {
  const { viewerSession, invite, submission, submissionWorks, navigating, onRefresh, onContinue } = props;
  const { submitter } = submission;
  const apiClient = useApiClient();
  const [isEditing, setIsEditing] = useState(false);
  const [isWriting, setIsWriting] = useState(false);
  const [editCount, setEditCount] = useState(0);
  const { displayWorks, specialtyNames, isPending, mayChange } = reviewCredits(
    submissionWorks,
    viewerSession,
  );
  const submitterName = getCleanName(submitter.fullName);
  const firstName = getFirstName(submitterName);

  const senderSlug = invite.sender.slug;
  useEffect(() => {
    void followInviteSender(apiClient, senderSlug);
  }, [apiClient, senderSlug]);

  return (
    <>
      <StartStepLayout
        buttons={
          <View style={styles.buttons}>
            {isPending || !mayChange ? (
              <ContinueButton disabled={navigating} loading={navigating} onPress={onContinue} />
            ) : (
              <ApproveButton loading={navigating} onPress={onContinue} />
            )}
            <SimpleButton
              onPress={() => (mayChange ? setIsEditing(true) : setIsWriting(true))}
              style="outline"
            >
              {mayChange ? 'Make Changes' : `Message ${firstName}`}
            </SimpleButton>
            {mayChange ? <ContactLine name={submitterName} onPress={() => setIsWriting(true)} /> : null}
          </View>
        }
      >
        <View style={styles.content}>
          <StartStepHeading
            maxWidth={320}
            subtitle="Make sure your credits are correct"
            title={`Review ${firstName}'s Submission`}
          />
          <VerifyCreditGroup
            key={editCount}
            onEdit={() => {
              if (mayChange) setIsEditing(true);
            }}
            specialtyNames={specialtyNames}
            viewerSession={viewerSession}
            works={displayWorks}
          />
          {!mayChange ? (
            <AlertBox type="info">{`To request changes to your credits, contact ${submitterName}`}</AlertBox>
          ) : isPending ? (
            <AlertBox type="info">
              {`One or more of your changes is awaiting approval from ${submitterName}`}
            </AlertBox>
          ) : null}
        </View>
      </StartStepLayout>
      {isEditing ? (
        <EditCreditsModal
          displayWorks={displayWorks}
          onClose={() => {
            setIsEditing(false);
            setEditCount(editCount + 1);
          }}
          onRefresh={onRefresh}
          submitterName={submitterName}
          viewerSession={viewerSession}
        />
      ) : null}
      {isWriting ? (
        <SendMessageDialog
          onDismiss={() => setIsWriting(false)}
          onSent={() => {
            showActionFeedback({ type: 'info', message: t('messageSent') });
            setIsWriting(false);
          }}
          to={submitter}
        />
      ) : null}
    </>
  );
}

function ApproveButton({ loading, onPress }: { readonly loading: boolean; readonly onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <SimpleButton
      disabled={loading}
      extraContent={
        <ButtonIcon>
          <CheckThickIcon color={colors.defaultButtonFg} size={20} />
        </ButtonIcon>
      }
      loading={loading}
      onPress={onPress}
      style="primary"
      textWeight={600}
    >
      {t('looksGood')}
    </SimpleButton>
  );
}

function ContactLine({ name, onPress }: { readonly name: string; readonly onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <View style={styles.question}>
      <Text color={colors.mutedText} size={14}>
        {'Questions? Contact '}
      </Text>
      <Pressable accessibilityRole="link" hitSlop={15} onPress={onPress}>
        <Text color={colors.mutedText} size={14} textDecoration="underline">
          {name}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 25 },
  buttons: { gap: 10 },
  question: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingTop: 5 },
});
