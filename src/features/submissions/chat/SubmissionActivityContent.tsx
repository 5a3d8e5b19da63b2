import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import { MessageBar } from '@/features/messaging/bar/MessageBar';
import type { ChatListHandle } from '@/features/messaging/chat/ChatList';
import { dismissKeyboard } from '@/platform/keyboard';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useIsLater } from '@/ui/controls/useLater';
import { KeyboardAvoidingView } from '@/ui/scrolling/KeyboardAvoidingView';

import { SubmissionContext } from '../SubmissionContext';
import { SubmissionActivityList } from './SubmissionActivityList';
import type { SubmissionChatItem } from './submissionChatItem';
import { UnfinishedSubmissionContent } from './UnfinishedSubmissionContent';
import type { SubmissionActivityFetcher } from './useSubmissionActivityFetcher';
import { useSubmissionChat } from './useSubmissionChat';

/** What is recommended in the chat depends on the team's link. If that takes longer, the chat opens without. */
const LONGEST_WAIT_MS = 1500;

interface SubmissionActivityContentProps extends SubmissionActivityFetcher {
  /** In whose name the member writes. */
  readonly profile: Profile;
  readonly submission: Submission;
  readonly teamInvite: TeamInvite;
  readonly refreshInvite: () => void;
  readonly refreshDetail: () => Promise<unknown>;
  /** The details stand beside the chat. */
  readonly detailShowing: boolean;
  readonly onDelete: () => void;
}

/** The chat between a submitter and a publisher, among what happened to the submission. */
export function SubmissionActivityContent(props: SubmissionActivityContentProps) {
  const { profile, submission, teamInvite, refreshInvite, detailShowing, onDelete } = props;
  const { items, sendText, retry } = useSubmissionChat(props);
  const { error } = props.activityRequest;
  const listRef = useRef<ChatListHandle>(null);
  const isWaitOver = useIsLater(LONGEST_WAIT_MS);
  const isWaiting = items?.some(isRecommendation) && teamInvite === undefined && !isWaitOver;

  const send = (text: string) => {
    sendText(text);
    listRef.current?.showNewest();
  };

  return (
    <KeyboardAvoidingView style={styles.chat}>
      {isWaiting || (!items && !error) ? (
        <View style={styles.center}>
          <Spinner2 timeout={500} />
        </View>
      ) : items?.length === 0 ? (
        <UnfinishedSubmissionContent onDelete={onDelete} submission={submission} />
      ) : (
        <SubmissionContext
          forProfile={profile}
          refreshInvite={refreshInvite}
          submission={submission}
          teamInvite={teamInvite}
        >
          <SubmissionActivityList
            detailShowing={detailShowing}
            fetcher={props}
            items={items}
            onRetrySend={retry}
            profile={profile}
            ref={listRef}
            submission={submission}
          />
        </SubmissionContext>
      )}
      <Pressable accessible={false} onPress={dismissKeyboard} style={styles.rest} />
      {['unfinished', 'deleted'].includes(submission.status) ? null : (
        <MessageBar
          conversationKey={`submission/${submission.id}`}
          // What is sent can be told from what was there only once that is known.
          editable={items !== null}
          messagesReady={items !== null}
          onSend={send}
          profile={profile}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const isRecommendation = (item: SubmissionChatItem) =>
  item.type === 'dynamic' && item.data.type === 'recommendedActions';

const styles = StyleSheet.create({
  chat: { flex: 1 },
  center: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  rest: { flex: 1 },
});
