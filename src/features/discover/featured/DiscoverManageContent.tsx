import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReading, useReread } from '@/core/requests/useReread';
import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { canProfileFollow } from '@/domain/profile/permissions';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { getDiscoverRoute, getStartRoute } from '@/navigation/routeHelpers';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DiscoverManageConnectionRequestsSection } from './DiscoverManageConnectionRequestsSection';
import {
  DiscoverManageCollabsSection,
  DiscoverManageConnectionsSection,
  DiscoverManageFollowersSection,
  THINGS_WITH_CONNECTIONS,
} from './DiscoverManageSection';

interface DiscoverManageContentProps {
  readonly viewerSession: Session;
  /** Whose network shows. */
  readonly profileSlug: string | null;
  readonly refreshKey: string;
  readonly paddingLeft: number;
  /** Asks the screen for a new refresh key. */
  readonly onRefresh: () => void;
}

/** The network of the member, or of a profile that the member represents. */
export function DiscoverManageContent({ viewerSession, ...props }: DiscoverManageContentProps) {
  return isLoggedIn(viewerSession) ? (
    <MemberNetwork {...props} viewerSession={viewerSession} />
  ) : (
    <VisitorPanel />
  );
}

function VisitorPanel() {
  const { colors } = useTheme();
  return (
    <View style={[styles.visitorPanel, { backgroundColor: colors.panel1 }]}>
      <View style={styles.visitorColumn}>
        <Text center color={colors.mutedText} size={16}>
          {t('networkForVisitors')}
        </Text>
        <ButtonLink buttonStyle="primary" {...getStartRoute({ source: 'discoverPage' })}>
          {t('joinOurNetwork')}
        </ButtonLink>
      </View>
    </View>
  );
}

type MemberNetworkProps = DiscoverManageContentProps & { readonly viewerSession: LoggedInSession };

function MemberNetwork({ viewerSession, profileSlug, ...props }: MemberNetworkProps) {
  const { profile, detail } = viewerSession;
  const { subnavHeight } = useNavDimensions();
  const { account, error, refresh } = useProfileAccountFetcher(viewerSession, profileSlug, {
    revalidate: true,
    useViewer: true,
  });
  // The titles count anew.
  useReread(THINGS_WITH_CONNECTIONS, useReading(), () => void refresh());
  const managed = detail.managedReps?.map(({ managedProfile }) => managedProfile) ?? [];
  const selected = [profile, ...managed].find(({ slug }) => slug === profileSlug);

  return (
    <View>
      {selected && managed.length > 0 ? (
        <View style={[styles.switcher, { top: -subnavHeight, height: subnavHeight }]}>
          <ProfileSwitcher
            getRoute={({ slug }) => getDiscoverRoute({ tab: 'manage', slug })}
            managedReps={detail.managedReps}
            selectedProfile={selected}
            sessionProfile={profile}
          />
        </View>
      ) : null}
      <LoadingContent onRetry={() => refresh()} req={{ data: account, error }} style={styles.content}>
        {(profileSession) => <Sections {...props} profileSession={profileSession} />}
      </LoadingContent>
    </View>
  );
}

interface SectionsProps extends Pick<DiscoverManageContentProps, 'refreshKey' | 'paddingLeft' | 'onRefresh'> {
  readonly profileSession: LoggedInSession;
}

/** A creative connects with others, an organisation is followed. */
function Sections({ onRefresh, ...sectionProps }: SectionsProps) {
  const isCreative = canProfileFollow(sectionProps.profileSession.profile);
  const [requestCount, setRequestCount] = useState<number | null>(isCreative ? null : 0);
  const isReady = requestCount !== null;

  return (
    <View style={styles.sections}>
      {requestCount === 0 ? null : (
        <DiscoverManageConnectionRequestsSection
          {...sectionProps}
          isShown={isReady}
          onLoaded={setRequestCount}
          onRefresh={onRefresh}
        />
      )}
      <View style={[styles.sections, !isReady && styles.unseen]}>
        {isCreative ? (
          <DiscoverManageConnectionsSection {...sectionProps} />
        ) : (
          <DiscoverManageFollowersSection {...sectionProps} />
        )}
        <DiscoverManageCollabsSection {...sectionProps} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  visitorPanel: { alignItems: 'center', paddingHorizontal: 20, paddingVertical: 40 },
  visitorColumn: { width: '100%', maxWidth: 320, gap: 20 },
  switcher: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { minHeight: 200, paddingBottom: 80 },
  sections: { gap: 40 },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
