import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { RefreshControl } from '@/platform/RefreshControl';
import { useAppInsets } from '@/platform/safeArea';
import { PagedList } from '@/ui/lists/PagedList';
import { useTheme } from '@/ui/theme/themes';

import { EmptyInboxList } from '../inbox/EmptyInboxList';
import { ConversationListItem, type GetConversationRoute } from './ConversationListItem';
import { useConversationListFetcher } from './useConversationListFetcher';

interface ConversationListProps {
  readonly viewerSession: LoggedInSession;
  readonly profile: Profile;
  /** Stands above the rows. */
  readonly header: ReactNode;
  readonly getConversationRoute: GetConversationRoute;
  readonly selectedConversationId: number | null;
}

/** The conversations of a profile. */
export function ConversationList(props: ConversationListProps) {
  const { viewerSession, profile, header, getConversationRoute, selectedConversationId } = props;
  const { colors } = useTheme();
  const insets = useAppInsets();
  const list = useConversationListFetcher({ slug: profile.slug, viewerId: viewerSession.profile.id });
  const refresh = () => void list.refresh();
  const shown = list.req.data?.filter(
    ({ latestMessage, participants }) => latestMessage && participants.length > 1,
  );

  return (
    <PagedList
      ListHeaderComponent={<>{header ?? <View style={styles.space} />}</>}
      contentContainerStyle={{ paddingBottom: insets.bottom }}
      empty={
        <EmptyInboxList
          hint={t('completeProfileGetSeen')}
          profile={profile}
          text={t('noMessagesYet')}
          title={t('noMessages')}
          viewerSession={viewerSession}
        />
      }
      id="conversation-list"
      keyOf={({ id }) => id}
      list={{ ...list, req: { ...list.req, data: shown ?? null } }}
      refreshControl={<RefreshControl onRefresh={refresh} refreshing={false} tintColor={colors.semiMuted} />}
    >
      {(conversation) => (
        <ConversationListItem
          conversation={conversation}
          getConversationRoute={getConversationRoute}
          profile={profile}
          selected={conversation.id === selectedConversationId}
          viewerSession={viewerSession}
        />
      )}
    </PagedList>
  );
}

const styles = StyleSheet.create({ space: { height: 10 } });
