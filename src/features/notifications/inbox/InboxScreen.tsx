import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { t } from '@/core/texts/translations';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { canProfileSubmit } from '@/domain/profile/profileRules';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { useRedirectToJobContractChat } from '@/features/messaging/conversation/useRedirectToJobContractChat';
import { InboxListHeader } from '@/features/messaging/inbox/InboxListHeader';
import { getInboxTitle, InboxNav } from '@/features/messaging/inbox/InboxNav';
import {
  InboxProfileSwitcher,
  shouldShowInboxProfileSwitcher,
} from '@/features/messaging/inbox/InboxProfileSwitcher';
import { useInboxName } from '@/features/messaging/inbox/useInboxName';
import { ConversationLayout } from '@/features/messaging/list/ConversationLayout';
import { ConnectionRequestCountPrompt } from '@/features/network/ConnectionRequestCountPrompt';
import { useConnectionRequestCounter } from '@/features/network/useConnectionRequestCount';
import { SubmissionLayout } from '@/features/submissions/inbox/SubmissionLayout';
import { chooseInbox } from '@/member/news/chooseInbox';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { useNavDimensions } from '@/navigation/navDimensions';
import { readNumber } from '@/navigation/readParams';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { useRoomAbove } from '@/ui/lists/useRoomAbove';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';

import { NotificationList } from '../list/NotificationList';
import { NotificationListItemWrapper } from '../list/NotificationListItemWrapper';

const WIDE_FROM = 1024;

/** What waits for a member: news, messages and submissions, of their own or of whom they act for. */
export function InboxScreen() {
  return (
    <ScreenTheme type="light">
      <InboxContent />
    </ScreenTheme>
  );
}

const PAGE_VIEWS: KeyedRecord<readonly [contentGroup: string, eventType: string]> = {
  messages: ['inbox', 'viewedInbox'],
  submissions: ['submission-dashboard', 'viewedSubmitterDashboard'],
};

function InboxContent() {
  const viewerSession = useLoggedInSession();
  const params = useRouteParams();
  const router = useRouter();
  const { colors } = useTheme();
  const { insets, topNavHeight, bottomNavHeight } = useNavDimensions();
  const { tab, slug, isGuess } = chooseInbox(params, viewerSession);
  const [contentKey, setContentKey] = useState(() => Date.now());
  const ownProfile = slug === viewerSession.profile.slug ? viewerSession.profile : null;
  const fetched = useProfileDetailFetcher(slug, ownProfile, {
    revalidate: false,
    updateViewerSession: false,
    onSlugChange: (newSlug) => router.replaceParams({ slug: newSlug }),
  });
  const profile = fetched.data?.slug === slug ? fetched.data : null;
  useInboxName({ slug, profileId: profile?.id });
  const conversationId = readNumber(params.conversationId) || null;
  const { checkingForRedirect } = useRedirectToJobContractChat({ profile, conversationId });

  const [contentGroup, eventType] = getOwn(PAGE_VIEWS, tab) ?? ['activity', 'viewedActivity'];
  useTrackPageView({ title: getInboxTitle(tab), contentGroup, eventType }, [tab, slug]);

  const nameInbox = useEffectEvent(() => router.replaceParams({ slug, tab }));
  useEffect(() => {
    if (isGuess) nameInbox();
  }, [isGuess]);

  const startAnew = useEffectEvent((event: { readonly preventDefault: () => void }) => {
    if (!router.isFocused()) return;
    event.preventDefault();
    void fetched.refresh();
    setContentKey(Date.now());
  });
  const listen = useEffectEvent(() => router.addListener('tabPress', (event) => startAnew(event)));
  useEffect(() => listen(), []);

  return (
    <View style={[styles.screen, { backgroundColor: colors.bg, paddingBottom: bottomNavHeight }]}>
      <View style={{ height: insets.top + topNavHeight }} />
      {checkingForRedirect ? (
        <Loading />
      ) : (
        <>
          <InboxTitle profile={profile} tab={tab} viewerSession={viewerSession} />
          {profile ? (
            <InboxTab key={contentKey} profile={profile} tab={tab} viewerSession={viewerSession} />
          ) : fetched.error && !fetched.loading ? (
            <NiceError
              buttonLabel={t('retry')}
              colors={colors}
              error={fetched.error}
              onButtonPress={fetched.refresh}
            />
          ) : (
            <Loading />
          )}
        </>
      )}
      <Nav touchThrough />
    </View>
  );
}

interface InboxTitleProps {
  readonly profile: Profile | null;
  readonly tab: string;
  readonly viewerSession: LoggedInSession;
}

function InboxTitle({ profile, tab, viewerSession }: InboxTitleProps) {
  const notifCtx = useNotificationContext(profile?.slug);
  const isWide = useWindowDimensions().width > WIDE_FROM;
  const selectedTab = tab === 'messages' || tab === 'submissions' ? tab : 'notifications';
  return (
    <>
      {!isWide && shouldShowInboxProfileSwitcher(selectedTab, null, profile, viewerSession) ? (
        <View style={styles.switcher}>
          <InboxProfileSwitcher
            combineCounts
            notifCtx={notifCtx}
            selectedProfile={profile}
            selectedTab={selectedTab}
            viewerSession={viewerSession}
          />
        </View>
      ) : null}
      <View style={styles.title}>
        <Text accessibilityRole="header" size={24} weight={600}>
          {t('inbox')}
        </Text>
      </View>
      {profile ? (
        <InboxNav
          canSubmit={canProfileSubmit(profile)}
          notifInfo={notifCtx.info}
          selectedTab={selectedTab}
          slug={profile.slug}
        />
      ) : null}
    </>
  );
}

interface InboxTabProps {
  readonly profile: Profile;
  readonly tab: string;
  readonly viewerSession: LoggedInSession;
}

function InboxTab({ profile, tab, viewerSession }: InboxTabProps) {
  if (tab === 'submissions') return <SubmissionLayout profile={profile} viewerSession={viewerSession} />;
  if (tab === 'messages') {
    return (
      <ConversationLayout
        profile={profile}
        profileDetail={profile.detail ?? null}
        viewerSession={viewerSession}
      />
    );
  }
  return <NotificationsTab key={profile.slug} profile={profile} viewerSession={viewerSession} />;
}

function NotificationsTab({ profile, viewerSession }: Omit<InboxTabProps, 'tab'>) {
  const notifCtx = useNotificationContext(profile.slug);
  const isWide = useWindowDimensions().width > WIDE_FROM;
  const [isHeaderKnown, setIsHeaderKnown] = useState(false);
  return (
    <NotificationList
      hasToWait={!isHeaderKnown}
      header={
        <>
          {isWide ? (
            <View style={styles.wideHeader}>
              <NotificationListItemWrapper>
                <InboxListHeader
                  profile={profile}
                  selectedTab="notifications"
                  viewerSession={viewerSession}
                />
              </NotificationListItemWrapper>
            </View>
          ) : null}
          <ConnectionRequestCountHeader onKnown={() => setIsHeaderKnown(true)} profile={profile} />
        </>
      }
      notifCtx={notifCtx}
      profile={profile}
      viewerSession={viewerSession}
    />
  );
}

interface ConnectionRequestCountHeaderProps {
  readonly profile: Profile;
  /** What stands below may show now. */
  readonly onKnown?: () => void;
}

/** Who asked to connect; a count that comes late slides in. */
export function ConnectionRequestCountHeader({ profile, onKnown }: ConnectionRequestCountHeaderProps) {
  const { count, isLoading } = useConnectionRequestCounter({
    profileSlug: canProfileFollow(profile) ? profile.slug : null,
  });
  const { isShown, isWaiting } = useRoomAbove({ isLoading, hasContent: count === null ? null : count > 0 });
  const [wasKnown] = useState(count !== null);
  const tellKnown = useEffectEvent(() => onKnown?.());
  useEffect(() => {
    if (!isWaiting) tellKnown();
  }, [isWaiting]);
  if (!count || !isShown) return null;

  const prompt = (
    <NotificationListItemWrapper>
      <View style={styles.prompt}>
        <ConnectionRequestCountPrompt count={count} />
      </View>
    </NotificationListItemWrapper>
  );
  return wasKnown ? prompt : <SlideIn delay={32}>{prompt}</SlideIn>;
}

function Loading() {
  return (
    <View style={styles.loading}>
      <Spinner2 timeout={500} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  switcher: { height: 50, alignItems: 'center', justifyContent: 'center' },
  title: { height: 50, alignItems: 'center', justifyContent: 'center' },
  loading: { height: 200, alignItems: 'center', justifyContent: 'center' },
  wideHeader: { paddingTop: 10 },
  prompt: { padding: 15 },
});
