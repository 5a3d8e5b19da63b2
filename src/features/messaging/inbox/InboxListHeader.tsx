import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { InboxTab } from '@/domain/messages/getUnseenCount';
import type { Profile } from '@/domain/profile/profile';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { Text } from '@/ui/theme/Text';

import { InboxProfileSwitcher, shouldShowInboxProfileSwitcher } from './InboxProfileSwitcher';

interface InboxListHeaderProps {
  readonly viewerSession: LoggedInSession;
  readonly profile: Profile;
  readonly selectedTab: InboxTab;
}

/** Stands above a list that has its details beside it. */
export function InboxListHeader({ viewerSession, profile, selectedTab }: InboxListHeaderProps) {
  const notifCtx = useNotificationContext(profile.slug);
  return (
    <View style={styles.header}>
      {shouldShowInboxProfileSwitcher(selectedTab, null, profile, viewerSession) ? (
        <View style={styles.switcher}>
          <InboxProfileSwitcher
            combineCounts={false}
            notifCtx={notifCtx}
            selectedProfile={profile}
            selectedTab={selectedTab}
            viewerSession={viewerSession}
          />
        </View>
      ) : null}
      <Text accessibilityRole="header" size={18} weight={600}>
        {t(selectedTab)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10, paddingHorizontal: 15, paddingBottom: 10 },
  switcher: { alignItems: 'center' },
});
