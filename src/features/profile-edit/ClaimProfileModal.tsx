import type { Profile } from '@/features/profile/profile';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface ClaimProfileModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** Shows that a profile that others made is one's own. */
export function ClaimProfileModal({ profile, onClose }: ClaimProfileModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise={`Show that you are ${profile.fullName}, and this profile is yours.`}
      title="Claim Profile"
    />
  );
}
