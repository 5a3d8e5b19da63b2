import { type ComponentProps, memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { distinctBy } from '@/core/lists';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { EmptyInboxList } from '@/features/messaging/inbox/EmptyInboxList';
import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';
import { ProfileApprovedModal } from '@/features/onboarding/ProfileApprovedModal';
import { useLimitedMemberInfoModal } from '@/member/limited/useLimitedMemberInfoModal';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { RefreshControl } from '@/platform/RefreshControl';
import { useAppInsets } from '@/platform/safeArea';
import { PagedList } from '@/ui/lists/PagedList';
import type { PaginatedFetcherResult } from '@/ui/lists/usePaginatedFetcher';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getRelatedProfileId } from '../card/cardSubject';
import { NotificationCard } from '../card/NotificationCard';
import type { Notification } from '../notification';
import { getMidnight, getNotificationRows, type NotificationGroup } from './groupNotifications';
import { NotificationListItemWrapper } from './NotificationListItemWrapper';
import { type WorkLoves, WorkLovesNotificationModal } from './WorkLovesNotificationModal';

interface NotificationCardListProps {
  readonly viewerSession: LoggedInSession;
  /** Whose notifications they are. */
  readonly profile: Profile;
  readonly list: Pick<PaginatedFetcherResult<Notification>, 'req' | 'fetchMore' | 'isReadAgain'>;
  /** What came later was not seen yet. */
  readonly dateCheckedActivity: number | null;
  readonly header: ReactNode;
  readonly onRefresh: () => void;
}

/** Notifications by day, with what to do about each. */
export function NotificationCardList(props: NotificationCardListProps) {
  const { viewerSession, profile, list, dateCheckedActivity, header, onRefresh } = props;
  const { req } = list;
  const notifications = req.data ?? [];
  const today = useAsTimePasses(() => getMidnight(Date.now()));
  const rows = req.data && getNotificationRows(notifications, today);
  const insets = useAppInsets();
  const { colors } = useTheme();
  const router = useRouter();
  const { followedSet, follow } = useProfilesFollowed(getConcernedProfiles(notifications));
  const [limitedMemberInfoModal, check] = useLimitedMemberInfoModal();
  const [loves, setLoves] = useState<WorkLoves | null>(null);
  const [approvedProfile, setApprovedProfile] = useState<Profile | null>(null);

  const isFollowed = (id: number | null) => (id === null ? null : (followedSet?.[id] ?? false));
  const followChecked = (id: number) =>
    void check({ source: 'follow', onSuccess: () => void follow(id), opts: { redirectIfLoggedOut: true } });
  const showLoves = (work: Work, profiles: readonly Profile[], date: number) =>
    setLoves({ work, profiles, date });
  const viewWork = ({ work }: WorkLoves) =>
    router.navigate(
      getWorkDetailRoute(work.slug, 'standalone-work-detail', {
        collectionId: `profile/${profile.slug}/hot`,
      }),
    );

  return (
    <>
      <PagedList
        contentContainerStyle={{ paddingBottom: insets.bottom }}
        empty={
          <EmptyInboxList
            hint={t('completeProfileGetSeen')}
            profile={profile}
            text={t('noNotificationsYet')}
            title={t('noNotifications')}
            viewerSession={viewerSession}
          />
        }
        id="notification-list"
        keyOf={(row) => (row.type === 'heading' ? row.heading : row.group[0].id)}
        list={{ ...list, req: { ...req, data: rows } }}
        ListHeaderComponent={<>{header}</>}
        refreshControl={
          <RefreshControl onRefresh={onRefresh} refreshing={false} tintColor={colors.semiMuted} />
        }
      >
        {(row) =>
          row.type === 'heading' ? (
            <NotificationListItemWrapper>
              <Text accessibilityRole="header" size={16} style={styles.heading} weight={600}>
                {row.heading}
              </Text>
            </NotificationListItemWrapper>
          ) : (
            <NotificationRow
              data={row}
              followedFromProfile={isFollowed(row.group[0].fromProfile.id)}
              followedRelatedProfile={isFollowed(getRelatedProfileId(row.group[0]))}
              isSeen={isSeen(row.group, dateCheckedActivity)}
              onFollow={followChecked}
              onShowLoveBack={showLoves}
              onShowProfileApproved={setApprovedProfile}
              toProfile={profile}
              viewer={viewerSession.profile}
            />
          )
        }
      </PagedList>
      {loves ? (
        <WorkLovesNotificationModal
          {...loves}
          onClose={() => setLoves(null)}
          onViewWork={() => viewWork(loves)}
        />
      ) : null}
      {approvedProfile ? (
        <ProfileApprovedModal onClose={() => setApprovedProfile(null)} profile={approvedProfile} />
      ) : null}
      {limitedMemberInfoModal}
    </>
  );
}

interface NotificationRowProps extends ComponentProps<typeof NotificationCard> {
  readonly isSeen: boolean;
}

const NotificationRow = memo(function NotificationRow({ isSeen: isSeenRow, ...card }: NotificationRowProps) {
  const { colors } = useTheme();
  return (
    <View style={{ backgroundColor: isSeenRow ? colors.panel0 : colors.bg }}>
      <NotificationListItemWrapper>
        <NotificationCard {...card} />
      </NotificationListItemWrapper>
    </View>
  );
});

function isSeen([{ dateCreated }]: NotificationGroup, dateCheckedActivity: number | null): boolean {
  return Boolean(dateCheckedActivity && dateCreated && dateCreated <= dateCheckedActivity);
}

/** Whom the cards offer to follow. */
function getConcernedProfiles(notifications: readonly Notification[]): Profile[] {
  const profiles = notifications.flatMap((notification) => [
    notification.fromProfile,
    ...(notification.contentType === 'profile' && notification.contentData
      ? [notification.contentData as unknown as Profile]
      : []),
  ]);
  return distinctBy(profiles, ({ id }) => id);
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 15, paddingTop: 20, paddingBottom: 10 },
});
