import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileSummary } from '@/features/profile/profile';

import { ProfileListModal } from './ProfileListModal';

interface ConnectedProfile {
  readonly profile: Profile;
}

interface ProfileConnectionsListModalProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
  readonly summary: ProfileSummary | null | undefined;
  readonly onClose: () => void;
}

/** Whom a member is connected with. */
export function ProfileConnectionsListModal({ profile, summary, onClose }: ProfileConnectionsListModalProps) {
  const apiClient = useApiClient();
  const count = summary?.connectionCount;
  return (
    <ProfileListModal
      collectionId={`profile/${profile.slug}/connections`}
      fetchProfiles={async ({ offset, limit }) => {
        const path = apiPath`/v2/profiles/${profile.slug}/connected-profiles`;
        const query = { offset, limit };
        const connected = await apiClient.getRequiredRecords<ConnectedProfile>(
          path,
          'connectedProfile',
          query,
        );
        return { data: connected.map((connection) => connection.profile) };
      }}
      onClose={onClose}
      title={`${count === undefined ? '' : formatCount(count)} ${t(count === 1 ? 'connection' : 'connections')}`}
    />
  );
}
