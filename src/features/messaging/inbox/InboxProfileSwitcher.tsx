import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { getOwn } from '@/core/store/keyedRecord';
import { t } from '@/core/texts/translations';
import { getUnseenCount, type InboxTab } from '@/domain/messages/getUnseenCount';
import { isRep } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import type { useNotificationContext } from '@/member/news/NotificationProvider';
import { CountBadge } from '@/ui/controls/CountBadge';
import { ProfileLink } from '@/ui/navigation/ProfileLink';

/** Whether the member has other inboxes, or looks at somebody else's. */
export function shouldShowInboxProfileSwitcher(
  _tab: InboxTab,
  _flag: unknown,
  profile: Profile | null | undefined,
  { profile: ownProfile, detail }: LoggedInSession,
): profile is Profile {
  return Boolean(profile && (detail.managedReps?.length || profile.id !== ownProfile.id));
}

interface InboxProfileSwitcherProps {
  readonly viewerSession: LoggedInSession;
  readonly selectedProfile: Profile;
  readonly selectedTab: InboxTab;
  readonly notifCtx: Pick<ReturnType<typeof useNotificationContext>, 'allInfoBySlug'>;
  /** Counts the news of all tabs. */
  readonly combineCounts: boolean;
  /** In place of opening the profile's inbox. */
  readonly onSelectProfile?: (profile: Profile) => void;
}

/** Says whose inbox this is, and leads to the member's other ones. */
export function InboxProfileSwitcher(props: InboxProfileSwitcherProps) {
  const { viewerSession, selectedProfile, selectedTab, notifCtx, combineCounts, onSelectProfile } = props;
  const { profile: ownProfile, detail } = viewerSession;
  const { allInfoBySlug } = notifCtx;
  const countedTab = combineCounts ? null : selectedTab;
  const isOwner = selectedProfile.id === ownProfile.id || isRep(viewerSession, selectedProfile);
  const reps = (detail.managedReps ?? []).filter(
    ({ managedProfile }) => selectedTab !== 'submissions' || !isPublisherProfile(managedProfile),
  );
  const otherCount = Object.entries(allInfoBySlug).reduce(
    (sum, [slug, counts]) => (slug === selectedProfile.slug ? sum : sum + getUnseenCount(counts, countedTab)),
    0,
  );

  const switcher = (
    <View>
      <ProfileSwitcher
        getRoute={({ slug }) => ({
          routeName: slug === ownProfile.slug ? 'inbox' : 'inbox-other',
          params: { slug, tab: selectedTab },
        })}
        managedReps={isOwner ? reps : null}
        onPress={(profile, event) => {
          if (!onSelectProfile) return;
          event.preventDefault();
          onSelectProfile(profile);
        }}
        renderProfileOverlay={({ slug }) => {
          const count = getUnseenCount(getOwn(allInfoBySlug, slug), countedTab);
          return slug !== selectedProfile.slug && count > 0 ? (
            <View style={styles.rowCount}>
              <CountBadge count={count} size={16} />
            </View>
          ) : null;
        }}
        selectedProfile={selectedProfile}
        sessionProfile={ownProfile}
      />
      {otherCount > 0 ? (
        <View accessibilityLabel={t('countOfNew', { count: otherCount })} accessible style={styles.count}>
          <CountBadge count={otherCount} size={16} />
        </View>
      ) : null}
    </View>
  );
  return isOwner ? switcher : <ProfileLink slug={selectedProfile.slug}>{switcher}</ProfileLink>;
}

const styles = StyleSheet.create({
  count: { position: 'absolute', top: -6, right: -6, pointerEvents: 'none' },
  rowCount: {
    position: 'absolute',
    top: 0,
    right: 12,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
