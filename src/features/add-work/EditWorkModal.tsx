import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface EditWorkModalProps {
  readonly workSlug: string;
  /** On whose behalf the member edits. */
  readonly forProfileSlug?: string;
  readonly onClose: () => void;
}

/** A work's caption, genres and credits, to change. */
export function EditWorkModal({ onClose }: EditWorkModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise="Change the caption, the genres and the credits of your photo."
      title="Edit photo"
    />
  );
}
