import type { Measurements } from '@/domain/measurements/measurements';
import type { Profile } from '@/features/profile/profile';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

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
