import { StyleSheet, View } from 'react-native';

import { leaveOutOwnAndBlocked } from '@/core/session/managedProfiles';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Heading } from '@/ui/theme/Heading';
import { useTheme } from '@/ui/theme/themes';

import { OrgHorizontalList } from '../OrgHorizontalList';
import { ProfileSuggestedFollows } from './ProfileSuggestedFollows';
import { useTrending } from './useTrending';

interface PublisherSuggestedFollowsProps {
  readonly profile: Profile;
  readonly hideHeading?: boolean;
  readonly bg?: string;
  readonly paddingVertical?: number;
}

/** Other publications that are on everybody's mind; without any, people. */
export function PublisherSuggestedFollows(props: PublisherSuggestedFollowsProps) {
  const { profile, hideHeading = false, bg, paddingVertical = 20 } = props;
  const { colors } = useTheme();
  const { req, refresh } = useTrending({ excludeSensitiveContent: useHidesSensitive() });
  const session = useSession();
  const others =
    req.data &&
    leaveOutOwnAndBlocked(session, req.data.pubsWithWorks).filter((entry) => entry.profile.id !== profile.id);
  if (others?.length === 0) return <ProfileSuggestedFollows profile={profile} />;

  return (
    <View style={[styles.panel, { backgroundColor: bg ?? colors.panel1, paddingVertical }]}>
      {hideHeading ? null : <Heading style={styles.heading}>{t('suggestedConnections')}</Heading>}
      <LoadingContent req={{ ...req, data: others, refresh }}>
        {(entries) => (
          <OrgHorizontalList
            orgs={entries.map((entry) => entry.profile)}
            paddingLeft={20}
            rows={1}
            showFollow
            works={entries.map(({ works }) => works[0] ?? null)}
          />
        )}
      </LoadingContent>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 260, gap: 20 },
  heading: { paddingLeft: 20 },
});
