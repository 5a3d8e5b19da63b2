import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { ClaimProfileModal } from '@/features/profile-edit/ownership/ClaimProfileModal';

const fetchLinkedProfile = (apiClient: ApiClient, slug: string) => fetchProfileDetail({ apiClient, slug });

interface ClaimLinkedProfileProps {
  readonly slug: string;
  readonly onClose: () => void;
}

/** Whoever follows the link of a profile that nobody has claimed yet may be the person whom it shows. */
export function ClaimLinkedProfile({ slug, onClose }: ClaimLinkedProfileProps) {
  const profile = useFetcher(fetchLinkedProfile, slug).req.data;
  const isClaimable = profile?.securityLevel === UnclaimedLevel && profile.profileType !== 'organization';
  return isClaimable ? <ClaimProfileModal onClose={onClose} profile={profile} /> : null;
}
