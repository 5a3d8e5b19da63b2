import type { Work } from '@/features/work/work';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface WorkAdminInfoFormProps {
  readonly work: Work;
  /** The changes are saved. */
  readonly onSubmit?: () => void;
  readonly onClose: () => void;
}

/** The staff's tags of a work, and whether it may be featured. */
export function WorkAdminInfoForm({ onClose }: WorkAdminInfoFormProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise="Tag the photo for the team, and choose whether it may be featured."
      title="Edit admin info"
    />
  );
}
