import { PlaceholderSheet } from '@/app/PlaceholderSheet';
import type { Measurements } from '@/domain/measurements';
import type { Profile } from '@/features/profile/profile';

interface EditableMeasurementsModalProps {
  readonly profile: Profile;
  readonly measurements: Measurements | null;
  readonly onRefresh?: () => unknown;
  readonly onClose: () => void;
}

/** A model's measurements, to keep up to date. */
export function EditableMeasurementsModal({ onClose }: EditableMeasurementsModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise="Your height and your other measurements, for the clients who book you."
      title="Measurements"
    />
  );
}
