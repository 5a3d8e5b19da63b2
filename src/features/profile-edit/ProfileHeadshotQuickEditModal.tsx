import type { Profile } from '@/features/profile/profile';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface ProfileHeadshotQuickEditModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
  readonly onSaveHeadshot?: () => void;
  readonly onRemoveHeadshot?: () => void;
}

/** A member's picture, to choose, change or remove. */
export function ProfileHeadshotQuickEditModal({ onClose }: ProfileHeadshotQuickEditModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise="Choose the picture by which people know you."
      title="Profile photo"
    />
  );
}
