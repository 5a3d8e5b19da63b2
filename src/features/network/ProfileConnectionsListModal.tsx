import { StyleSheet } from 'react-native';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { canProfileFollow } from '@/domain/profile/permissions';
import type { Profile, ProfileSummary } from '@/domain/profile/profile';
import { SlideIn } from '@/ui/theme/SlideIn';
import { LightTheme } from '@/ui/theme/themes';

import { ConnectionRequestCountPrompt } from './ConnectionRequestCountPrompt';
import { ProfileListModal } from './ProfileListModal';
import { useConnectionRequestCount } from './useConnectionRequestCount';

interface ConnectedProfile {
  readonly profile: Profile;
}

interface ProfileConnectionsListModalProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
  readonly summary: ProfileSummary | null | undefined;
  readonly onClose: () => void;
}

const getPath = (slug: string) => apiPath`/v2/profiles/${slug}/connected-profiles`;

/** Whom a member is connected with. */
export function ProfileConnectionsListModal(props: ProfileConnectionsListModalProps) {
  const { profile, isOwner, summary, onClose } = props;
  const apiClient = useApiClient();
  const requestCount = useConnectionRequestCount({
    profileSlug: isOwner && canProfileFollow(profile) ? profile.slug : null,
  });
  const count = summary?.connectionCount;
  return (
    <ProfileListModal
      name="connections"
      owner={profile.slug}
      fetchPage={async ({ offset, limit }) => {
        const connected = await apiClient.getRequiredRecords<ConnectedProfile>(
          getPath(profile.slug),
          'connectedProfile',
          { offset, limit },
        );
        return { data: connected.map((connection) => connection.profile) };
      }}
      introContent={
        requestCount ? (
          <LightTheme>
            <SlideIn amount={0} delay={32} style={styles.requests}>
              <ConnectionRequestCountPrompt count={requestCount} />
            </SlideIn>
          </LightTheme>
        ) : null
      }
      onClose={onClose}
      title={`${count === undefined ? '' : formatCount(count)} ${t(count === 1 ? 'connection' : 'connections')}`}
    />
  );
}

const styles = StyleSheet.create({ requests: { paddingTop: 10 } });
