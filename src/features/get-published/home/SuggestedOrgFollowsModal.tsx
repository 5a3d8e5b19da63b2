import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ProfileListModal } from '@/features/network/ProfileListModal';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';

import { fetchSuggestedOrgs } from './fetchSuggestedOrgs';

interface SuggestedOrgFollowsModalProps {
  /** The member who may follow them. */
  readonly profile: Pick<Profile, 'slug'>;
  readonly onClose: () => void;
}

/** Publishers to follow. */
export function SuggestedOrgFollowsModal({ profile, onClose }: SuggestedOrgFollowsModalProps) {
  const apiClient = useApiClient();
  const excludeSensitiveContent = useHidesSensitive();
  return (
    <ProfileListModal
      name="suggested-follows"
      owner={profile.slug}
      query={{ excludeSensitiveContent }}
      fetchPage={({ offset, limit }) =>
        fetchSuggestedOrgs(apiClient, { offset, limit, excludeSensitiveContent })
      }
      onClose={onClose}
      title={t('suggestedConnections')}
    />
  );
}
