import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getSelectableProfiles } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { getConversationListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { lightColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { useInboxName } from '../inbox/useInboxName';
import { getConversationSidebarWidth, shouldShowConversationSidebar } from '../list/conversationColumns';
import { BasicProfileSelector } from '../rules/BasicProfileSelector';
import { ConversationDetail } from './ConversationDetail';
import { parseConversationDetailParams } from './conversationParams';
import { useRedirectToJobContractChat } from './useRedirectToJobContractChat';

/** One conversation. */
export function ConversationScreen() {
  const { width } = useWindowDimensions();
  const sidebarWidth = shouldShowConversationSidebar(width) ? getConversationSidebarWidth(width) : null;
  return (
    <ScreenTheme type="light">
      <ConversationScreenContent sidebarWidth={sidebarWidth} />
    </ScreenTheme>
  );
}

function ConversationScreenContent({ sidebarWidth }: { readonly sidebarWidth: number | null }) {
  const viewerSession = useLoggedInSession();
  const params = parseConversationDetailParams(useRouteParams());
  const { conversationId, otherSlug } = params;
  const router = useRouter();
  const { insets, topNavHeight } = useNavDimensions();
  const { data: profile, error, refresh, selectionRequired } = useProfileDetailFromRouteParams();
  const { checkingForRedirect } = useRedirectToJobContractChat({ profile, conversationId });
  const isNobodys = conversationId === null && otherSlug === null;
  const inbox = getConversationListRoute({ slug: profile?.slug });

  const leave = useEffectEvent(() => router.replace(inbox));
  useEffect(() => {
    if (isNobodys) leave();
  }, [isNobodys]);

  return (
    <View style={[styles.screen, { paddingTop: insets.top + topNavHeight }]}>
      {selectionRequired ? (
        <ConversationProfileSelector otherSlug={otherSlug} viewerSession={viewerSession} />
      ) : error && !profile ? (
        <NiceError buttonLabel={t('retry')} error={error} onButtonPress={refresh} />
      ) : profile && !checkingForRedirect && !isNobodys ? (
        <ConversationDetail
          {...params}
          key={profile.slug}
          onConversationLoaded={({ id }) => router.replaceParams({ conversationId: id, otherSlug: null })}
          profile={profile}
          profileDetail={profile.detail ?? null}
          showHeader
          showRelatedContentActivity
          showRelatedContentHeader
          sidebarWidth={sidebarWidth}
          viewerSession={viewerSession}
        />
      ) : (
        <View style={styles.center}>
          <Spinner2 timeout={500} />
        </View>
      )}
      <Nav backFallbackRoute={inbox} touchThrough />
    </View>
  );
}

/** In whose name the member writes. Who may write in several has to say so. */
export function useProfileDetailFromRouteParams() {
  const { profile: ownProfile, detail } = useLoggedInSession();
  const slug = readText(useRouteParams().slug);
  const router = useRouter();
  const fetched = useProfileDetailFetcher(slug, slug === ownProfile.slug ? ownProfile : null, {
    revalidate: false,
    updateViewerSession: false,
    onSlugChange: (newSlug) => router.replaceParams({ slug: newSlug }),
  });
  useInboxName({ slug, profileId: fetched.data?.id });
  const managesOthers = (detail.managedReps?.length ?? 0) > 0;

  const writeAsOneself = useEffectEvent(() => router.replaceParams({ slug: ownProfile.slug }));
  useEffect(() => {
    if (!slug && !managesOthers) writeAsOneself();
  }, [managesOthers, slug]);
  return { ...fetched, selectionRequired: !slug && managesOthers };
}

interface ConversationProfileSelectorProps {
  readonly viewerSession: LoggedInSession;
  /** To whom the member writes: it may be a magazine of their own. */
  readonly otherSlug: string | null;
}

function ConversationProfileSelector({ viewerSession, otherSlug }: ConversationProfileSelectorProps) {
  const router = useRouter();
  return (
    <View style={styles.selector}>
      <BasicProfileSelector
        heading={t('sendMessageAs')}
        id="conversation-profile-selector-scrollview"
        onSelect={({ slug }: Profile) => router.replaceParams({ slug })}
        profiles={getSelectableProfiles(viewerSession).filter(({ slug }) => slug !== otherSlug)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.bg },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  selector: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingBottom: 100,
    backgroundColor: lightColors.panel0,
  },
});
