import type { ReactNode } from 'react';

import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileSummary } from '@/domain/profile/profile';

import { ProfileListModal } from './ProfileListModal';

interface ProfileFollowersListModalProps {
  readonly profile: Profile;
  readonly summary: ProfileSummary | null | undefined;
  readonly introContent?: ReactNode;
  readonly onClose: () => void;
}

const getPath = (slug: string) => apiPath`/v2/profiles/${slug}/followers`;

/** Who follows a profile. */
export function ProfileFollowersListModal(props: ProfileFollowersListModalProps) {
  const { profile, summary, introContent, onClose } = props;
  const apiClient = useApiClient();
  return (
    <ProfileListModal
      name="followers"
      owner={profile.slug}
      fetchPage={async ({ offset, limit }) => {
        const path = getPath(profile.slug);
        return { data: await apiClient.getRequiredRecords<Profile>(path, 'profile', { offset, limit }) };
      }}
      introContent={introContent}
      onClose={onClose}
      title={`${summary ? formatCount(summary.followerCount) : ''} ${t('followers')}`}
    />
  );
}
