import type { Profile, ProfileDetail, ProfileModelDigital } from '@/features/profile/profile';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface ModelDigitalsEditorModalProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly mediaType: 'image' | 'video';
  /** All shots of the media type by default. */
  readonly shotTypes?: readonly ProfileModelDigital['shotType'][];
  readonly onClose: () => void;
}

/** A model's digitals, to add and to replace. */
export function ModelDigitalsEditorModal({ mediaType, onClose }: ModelDigitalsEditorModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise={
        mediaType === 'image'
          ? 'Four plain photos that show clients how you look today.'
          : 'A short film that shows clients how you are and how you move.'
      }
      title="Digitals"
    />
  );
}
