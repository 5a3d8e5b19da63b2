import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { useSession } from '@/core/session/SessionProvider';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { canViewProfileContent } from '@/domain/profile/permissions';
import type { Profile, ProfileSummary } from '@/domain/profile/profile';
import { ProfileListModal } from '@/features/network/ProfileListModal';
import {
  ProfileCollabsListModal,
  ProfileConnectionsListModal,
  ProfileFollowersListModal,
} from '@/features/network/ProfileNetworkModals';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';

import { ProfileContentNotViewableModal } from './ProfileContentNotViewableModal';

export type ProfileStatListName = 'followers' | 'connections' | 'lovers' | 'collabs';

interface ProfileStatListProps {
  readonly profile: Profile;
  readonly isOwner: boolean;
  readonly summary: ProfileSummary | null | undefined;
}

/** The list of people that the page's address names. There it outlasts a refresh, and links can open it. */
export function ProfileStatList({ profile, isOwner, summary }: ProfileStatListProps) {
  const { modal } = useRouteParams();
  const { replaceParams } = useRouter();
  const viewerSession = useSession();
  const close = () => replaceParams({ modal: null });

  switch (modal) {
    case 'followers':
      return <ProfileFollowersListModal onClose={close} profile={profile} summary={summary} />;
    case 'connections':
      return (
        <ProfileConnectionsListModal isOwner={isOwner} onClose={close} profile={profile} summary={summary} />
      );
    case 'lovers':
      return <LoversListModal onClose={close} profile={profile} summary={summary} />;
    case 'collabs': {
      const viewer = { isOwner, viewerSession, profile, followed: null };
      return canViewProfileContent(viewer) ? (
        <ProfileCollabsListModal deboostSensitive onClose={close} profile={profile} summary={summary} />
      ) : (
        <ProfileContentNotViewableModal onClose={close} profile={profile} source="viewCollabs" />
      );
    }
    default:
      return null;
  }
}

interface LoversListModalProps extends Omit<ProfileStatListProps, 'isOwner'> {
  readonly onClose: () => void;
}

const getLoversPath = (slug: string) => apiPath`/v2/profiles/${slug}/lovers`;

/** Who loves the profile's works. */
function LoversListModal({ profile, summary, onClose }: LoversListModalProps) {
  const apiClient = useApiClient();
  return (
    <ProfileListModal
      name="lovers"
      owner={profile.slug}
      fetchPage={async ({ offset, limit }) => {
        const path = getLoversPath(profile.slug);
        return { data: await apiClient.getRequiredRecords<Profile>(path, 'profile', { offset, limit }) };
      }}
      onClose={onClose}
      title={`${summary ? formatCount(summary.loveCount) : ''} ${t('lovesLabel')}`}
    />
  );
}
