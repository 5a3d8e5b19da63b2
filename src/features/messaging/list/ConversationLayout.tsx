import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getConversationRoute } from '@/navigation/routeHelpers';
import type { RouteName } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { useHandOff } from '@/navigation/useHandOff';
import { useRoute, useRouteParams } from '@/navigation/useRouteParams';
import { useTheme } from '@/ui/theme/themes';

import { ConversationDetail } from '../conversation/ConversationDetail';
import {
  type ConversationDetailParams,
  parseConversationDetailParams,
} from '../conversation/conversationParams';
import { InboxListHeader } from '../inbox/InboxListHeader';
import { shouldShowInboxProfileSwitcher } from '../inbox/InboxProfileSwitcher';
import { getConversationSidebarWidth, shouldShowConversationSidebar } from './conversationColumns';
import { ConversationList } from './ConversationList';

interface ConversationLayoutProps {
  readonly viewerSession: LoggedInSession;
  /** Whose inbox it is. */
  readonly profile: Profile;
  readonly profileDetail: ProfileDetail | null;
}

/** The messages of an inbox; a wide window has the chosen conversation beside them. */
export function ConversationLayout(props: ConversationLayoutProps) {
  const { viewerSession, profile } = props;
  const { width } = useWindowDimensions();
  const params = parseConversationDetailParams(useRouteParams());
  const isWide = shouldShowConversationSidebar(width);
  const { slug } = profile;
  const { conversationId } = params;
  useHandOff(conversationId && !isWide ? getConversationRoute({ slug, conversationId }) : null, {
    slug,
    conversationId: null,
  });

  if (isWide) return <Columns {...props} params={params} width={getConversationSidebarWidth(width)} />;
  return (
    <ConversationList
      getConversationRoute={getConversationRoute}
      header={null}
      key={profile.slug}
      profile={profile}
      selectedConversationId={null}
      viewerSession={viewerSession}
    />
  );
}

interface ColumnsProps extends ConversationLayoutProps {
  readonly params: ConversationDetailParams;
  readonly width: number;
}

/** What belongs to the conversation that was open, not to the next one. */
const ABOUT_ONE_CONVERSATION = {
  otherSlug: null,
  message: null,
  body: null,
  relatedContentType: null,
  relatedContentId: null,
  relatedContentSlug: null,
  fromPush: null,
};

function Columns({ viewerSession, profile, profileDetail, params, width }: ColumnsProps) {
  const { colors } = useTheme();
  const { subnavHeight } = useNavDimensions();
  const router = useRouter();
  const route = useRoute();
  const routeParams = useRouteParams();
  const { conversationId, otherSlug } = params;
  const hasSwitcher = shouldShowInboxProfileSwitcher('messages', null, profile, viewerSession);

  return (
    <View style={styles.columns}>
      <View style={[styles.list, { width, borderRightColor: colors.divider }]}>
        <ConversationList
          getConversationRoute={(conversation) => ({
            routeName: route.name as RouteName,
            params: { ...routeParams, ...ABOUT_ONE_CONVERSATION, ...conversation },
          })}
          header={
            <>
              <View style={{ height: hasSwitcher ? 10 : subnavHeight }} />
              <InboxListHeader profile={profile} selectedTab="messages" viewerSession={viewerSession} />
            </>
          }
          key={profile.slug}
          profile={profile}
          selectedConversationId={conversationId}
          viewerSession={viewerSession}
        />
      </View>
      <View style={styles.detail}>
        {otherSlug || conversationId ? (
          <ConversationDetail
            {...params}
            key={`${otherSlug}/${conversationId}`}
            onConversationLoaded={({ id }) => router.replaceParams({ conversationId: id, otherSlug: null })}
            profile={profile}
            profileDetail={profileDetail}
            showHeader={false}
            showRelatedContentActivity
            showRelatedContentHeader
            sidebarWidth={width}
            viewerSession={viewerSession}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  list: { borderRightWidth: 1 },
  detail: { flex: 1 },
});
