import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Conversation } from '@/domain/messages/conversation';
import { getFollowedState } from '@/domain/profile/followedState';
import type { Profile } from '@/domain/profile/profile';
import { fetchBlockStatusMap } from '@/domain/profile/profileNetworkApi';
import { getProfileTheme } from '@/domain/profile/profileTheme';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import { useProfilesFollowedWithChecks } from '@/features/network/useProfilesFollowedWithChecks';
import { FollowCheckButton } from '@/features/people/FollowCheckButton';
import { ProfileDetailContent } from '@/features/profile/ProfileDetailContent';
import { useOrgDetailFetcher } from '@/features/profile/useOrgDetailFetcher';
import { BLOCKS } from '@/features/safety/block/blockApi';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { useAppInsets } from '@/platform/safeArea';
import { NiceError } from '@/ui/loading/NiceError';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { getTransparentColor } from '@/ui/theme/palette';
import { ThemeProvider, useTheme } from '@/ui/theme/themes';

import { OtherProfileMenu } from './OtherProfileMenu';

interface ConversationSidebarProps {
  /** In whose name the member talks. */
  readonly forProfile: Profile;
  readonly otherProfile: Profile;
  readonly conversation: Conversation;
  /** Loads the conversation again: who is blocked can't be written to. */
  readonly onRefresh: () => Promise<void>;
}

/** Who the other one is, beside the conversation on a wide screen. */
export function ConversationSidebar(props: ConversationSidebarProps) {
  const type = getProfileTheme({ profile: props.otherProfile, profileDetail: null, isOwner: false });
  return (
    <ThemeProvider type={type}>
      <OtherProfile {...props} />
    </ThemeProvider>
  );
}

function OtherProfile({ forProfile, otherProfile, conversation, onRefresh }: ConversationSidebarProps) {
  const session = useLoggedInSession();
  const { colors } = useTheme();
  const insets = useAppInsets();
  const revalidate = useIsNewVisit();
  const [tab, setTab] = useState<ProfileWorkType>('hot');
  const [genre, setGenre] = useState<string | null>(null);
  const [refreshKey, setRefreshKey] = useState<string | null>(null);
  const fetched = useProfileDetailFetcher(otherProfile.slug, otherProfile, {
    revalidate,
    updateViewerSession: false,
  });
  const org = useOrgDetailFetcher(fetched.data, { revalidate });
  const blocks = useBlockStatus(session.profile, otherProfile, (session.detail.managedReps?.length ?? 0) > 0);
  const profile = fetched.data && blocks.apply(fetched.data, forProfile);

  const refresh = async () => {
    setRefreshKey(String(Date.now()));
    await Promise.all([fetched.refresh(), org.refresh(), blocks.refresh(), onRefresh()]);
  };

  const failed = [fetched, org].find(({ error, loading }) => error && !loading);
  if (failed) {
    return (
      <NiceError buttonLabel={t('retry')} error={failed.error} onButtonPress={() => void failed.refresh()} />
    );
  }
  if (!profile || !blocks.isKnown) return null;
  return (
    <View style={[styles.sidebar, { backgroundColor: colors.bg }]}>
      <ScrollViewWithContext id="conversation-sidebar">
        <ProfileDetailContent
          customActionBar={profile.blockStatus ? undefined : <SidebarActionBar profile={profile} />}
          forceNativeLayout
          groupId={null}
          includeInsets={false}
          isOwner={false}
          onRefresh={refresh}
          onSelectCategory={setGenre}
          onSelectTab={setTab}
          orgData={org.data}
          profile={profile}
          profileDetail={profile.detail ?? null}
          profileSummary={profile.summary ?? null}
          refreshKey={refreshKey}
          selectedCategorySlug={genre}
          selectedTab={tab}
          session={session}
          showSidebar={false}
          workDetailRouteName="standalone-work-detail"
        />
      </ScrollViewWithContext>
      <View
        style={[
          styles.topBar,
          { height: insets.top || 45, backgroundColor: getTransparentColor(colors.bg, 150) },
        ]}
      >
        <OtherProfileMenu
          conversation={conversation}
          onRefresh={() => void refresh()}
          otherProfile={profile}
        />
      </View>
    </View>
  );
}

/** Whom each of the viewer's profiles blocks: the page tells it only for the viewer's own. */
function useBlockStatus(viewer: Profile, other: Profile, managesOthers: boolean) {
  const names = { blockerSlug: viewer.slug, blockedSlug: other.slug };
  const { req, refresh } = useFetcher(loadBlocks, names, { enabled: managesOthers, about: BLOCKS });
  return {
    isKnown: !managesOthers || req.data !== null || req.error !== null,
    refresh,
    apply: (profile: Profile, { id }: Profile): Profile =>
      managesOthers
        ? { ...profile, blockStatus: req.data?.get(id) ? (profile.blockStatus ?? 'blockedByViewer') : null }
        : profile,
  };
}

const loadBlocks = (apiClient: ApiClient, names: { blockerSlug: string; blockedSlug: string }) =>
  fetchBlockStatusMap({ apiClient, ...names });

function SidebarActionBar({ profile }: { readonly profile: Profile }) {
  const follows = useProfilesFollowedWithChecks({ profiles: profile });
  return (
    <View style={styles.actions}>
      <View style={styles.action}>
        <FollowCheckButton
          {...getFollowedState({ followedSet: follows.followedSet, profile })}
          height={48}
          onFollow={() => follows.follow(profile.id)}
          onUnfollow={() => void follows.unfollow(profile.id)}
          style="primary"
          textSize={16}
          textWeight={600}
        />
      </View>
      <View style={styles.action}>
        <ButtonLink buttonStyle="outline" textWeight={600} {...getProfileRoute(profile.slug)}>
          {t('viewProfile')}
        </ButtonLink>
      </View>
      {follows.limitedMemberInfoModal}
    </View>
  );
}

const styles = StyleSheet.create({
  sidebar: { flex: 1 },
  topBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 18,
  },
  actions: { flexDirection: 'row', gap: 8, paddingHorizontal: 15 },
  action: { flex: 1 },
});
