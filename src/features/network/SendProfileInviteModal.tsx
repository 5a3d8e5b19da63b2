import type { Profile } from '@/features/profile/profile';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface SendProfileInviteModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** Asks somebody to take over the profile that others made of them. */
export function SendProfileInviteModal({ profile, onClose }: SendProfileInviteModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise={`Ask ${profile.fullName} to join and take over this profile.`}
      title="Invite"
    />
  );
}
