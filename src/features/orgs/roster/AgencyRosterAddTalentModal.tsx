import { t } from '@/core/texts/translations';
import type { Profile } from '@/features/profile/profile';
import { PlaceholderSheet } from '@/ui/navigation/PlaceholderSheet';

interface AgencyRosterAddTalentModalProps {
  readonly agency: Profile;
  /** Puts the chosen person on the roster. */
  readonly onAdd: (profile: Profile) => Promise<void>;
  readonly onClose: () => void;
}

/** Picks somebody for an agency's roster. */
export function AgencyRosterAddTalentModal({ agency, onClose }: AgencyRosterAddTalentModalProps) {
  return (
    <PlaceholderSheet
      onClose={onClose}
      promise={`Find the people whom ${agency.fullName} represents, or add those who are not here yet.`}
      title={t('addTalent')}
    />
  );
}
