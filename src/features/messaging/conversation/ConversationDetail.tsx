import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { noteChange } from '@/core/requests/changes';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { type Conversation, getOtherProfile } from '@/domain/messages/conversation';
import { getConversationThing } from '@/domain/messages/conversationApi';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { useConversationNotificationWatcher } from '@/member/news/useConversationNotificationWatcher';
import { useRefocused } from '@/navigation/focus';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

import { ConversationContent, type ConversationReload } from './ConversationContent';
import { ConversationHeader } from './ConversationHeader';
import type { ConversationDetailParams } from './conversationParams';
import { ConversationSidebar } from './ConversationSidebar';
import { useConversation } from './useConversation';
import { type MessageList, useMessages } from './useMessages';
import { useSpokenMessages } from './useSpokenMessages';

interface ConversationDetailProps extends Omit<ConversationDetailParams, 'slug'> {
  readonly viewerSession: LoggedInSession;
  /** In whose name the member talks. */
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null;
  readonly showHeader: boolean;
  /** The job that it is about lies over the top of the chat. */
  readonly showRelatedContentHeader: boolean;
  /** What happened to the job stands among the messages. */
  readonly showRelatedContentActivity: boolean;
  /** The other profile's page stands beside the chat. */
  readonly sidebarWidth?: number | null;
  /** Called with one that was opened by the other profile: the caller goes on with its number. */
  readonly onConversationLoaded?: (conversation: Conversation) => void;
}

/** A conversation with its messages, kept up to date while it is in front. */
export function ConversationDetail(props: ConversationDetailProps) {
  const { profile, conversationId, otherSlug, onConversationLoaded } = props;
  if (!conversationId && !otherSlug) throw new InvariantError('Missing conversation ID and profile slug');
  if (!conversationId && !onConversationLoaded) throw new InvariantError('Missing onConversationLoaded');
  const messages = useMessages({ slug: profile.slug, conversationId });
  const { req, refresh } = useConversation({
    profile,
    conversationId,
    otherSlug,
    hasMessages: !messages.req.loading && !messages.req.error,
    onConversationLoaded,
  });
  const catchUp = () => {
    void messages.refresh();
    void refresh();
  };
  useRefocused(catchUp);
  const hear = () => {
    catchUp();
    noteChange(getConversationThing(conversationId));
  };
  useConversationNotificationWatcher({
    conversationId,
    matchAnyConversation: false,
    hideNotification: true,
    onReceived: hear,
  });
  useTrackPageView(
    { title: t('directMessage'), contentGroup: 'inbox', eventType: 'viewedConversation' },
    [conversationId],
    conversationId,
  );

  const { data } = req;
  const error = req.loading ? null : req.error;
  return (
    <LoadingContent
      noViewWrapperWhenLoaded
      req={{ data, error: data ? null : error, refresh }}
      style={styles.area}
    >
      {(conversation) => (
        <LoadedConversation
          {...props}
          conversation={conversation}
          messages={messages}
          reload={{ error, refresh }}
        />
      )}
    </LoadingContent>
  );
}

interface LoadedConversationProps extends ConversationDetailProps {
  readonly conversation: Conversation;
  readonly messages: MessageList;
  readonly reload: ConversationReload;
}

function LoadedConversation(props: LoadedConversationProps) {
  const { viewerSession, profile, conversation, reload, showHeader, sidebarWidth } = props;
  const { colors } = useTheme();
  const otherProfile = getOtherProfile(conversation, profile);
  useSpokenMessages(props.messages.req.data, otherProfile);
  if (!otherProfile) throw new InvariantError('Missing other profile');
  return (
    <View style={styles.detail}>
      {showHeader ? (
        <ConversationHeader
          conversation={conversation}
          onRefresh={() => void reload.refresh()}
          otherProfile={otherProfile}
          profile={profile}
          showOtherProfile={!sidebarWidth}
          viewerSession={viewerSession}
        />
      ) : null}
      <View style={styles.row}>
        <ConversationContent {...props} autoFocus={props.showMessageBar} otherProfile={otherProfile} />
        {sidebarWidth ? (
          <View style={{ width: sidebarWidth, borderLeftWidth: 1, borderLeftColor: colors.divider }}>
            <ConversationSidebar
              conversation={conversation}
              forProfile={profile}
              onRefresh={reload.refresh}
              otherProfile={otherProfile}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  detail: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  area: { flex: 1, minHeight: 200 },
});
