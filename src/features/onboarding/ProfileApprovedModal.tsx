import { useEffect } from 'react';

import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import type { Profile } from '@/features/profile/profile';
import { ContentShareModal } from '@/features/settings/share/ContentShareModal';

import { markProfileReviewSeen } from './profileReviewNews';

interface ProfileApprovedModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** The profile is there for everyone: now others should hear of it. */
export function ProfileApprovedModal({ profile, onClose }: ProfileApprovedModalProps) {
  useEffect(() => void markProfileReviewSeen(), []);
  return <ContentShareModal {...getProfileContentShareInfo(profile)} onClose={onClose} />;
}

export { ProfileApprovedModal as ProfileApprovedModalClient };
