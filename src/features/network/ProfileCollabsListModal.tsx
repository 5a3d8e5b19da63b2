import type { ReactNode } from 'react';

import { apiPath } from '@/core/api/apiPath';
import { extractRecords } from '@/core/api/apiRecords';
import { useApiClient } from '@/core/AppContext';
import { formatCount } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { type Collaborator, saysYes } from '@/domain/profile/collaborator';
import type { Profile, ProfileSummary } from '@/domain/profile/profile';

import { ProfileListModal } from './ProfileListModal';

interface ProfileCollabsListModalProps {
  readonly profile: Profile;
  readonly summary: ProfileSummary | null | undefined;
  readonly introContent?: ReactNode;
  /** Puts those whose works are mostly sensitive further down. */
  readonly deboostSensitive: boolean;
  readonly onClose: () => void;
}

const getPath = (slug: string) => apiPath`/v2/profiles/${slug}/best-collaborators`;

/** With whom a profile made works. */
export function ProfileCollabsListModal(props: ProfileCollabsListModalProps) {
  const { profile, summary, introContent, deboostSensitive, onClose } = props;
  const apiClient = useApiClient();
  return (
    <ProfileListModal
      name="best-collaborators"
      owner={profile.slug}
      query={{ deboostSensitive }}
      fetchPage={async ({ offset, limit }) => {
        const answer = await apiClient.get(getPath(profile.slug), { offset, limit, deboostSensitive });
        const collaborators = saysYes(answer) ? extractRecords<Collaborator>(answer, 'collaborator') : null;
        return { data: (collaborators ?? []).map((collaborator) => collaborator.profile) };
      }}
      introContent={introContent}
      onClose={onClose}
      title={`${summary ? formatCount(summary.collabCount) : ''} ${t('collabs')}`}
    />
  );
}
