import { sortManagedReps } from '@/core/session/managedProfiles';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { isApprovedSpecialty, PUBLICATION_EDITOR_SPECIALTY } from '@/domain/specialties/specialties';

interface RecipientRule {
  readonly canSendMessage: boolean;
  /** Whom to write to instead. */
  readonly fallbackProfiles: readonly Profile[];
}

const ALLOWED: RecipientRule = { canSendMessage: true, fallbackProfiles: [] };

/** Who is only an editor is reached through the magazines. */
export function getRecipientRule(sender: Profile, recipient: Profile | null): RecipientRule {
  if (isSupportAdmin(sender)) return ALLOWED;
  if (!recipient) return { canSendMessage: false, fallbackProfiles: [] };
  if ([sender, ...getManagedProfiles(sender.detail)].some(isOrganisation)) return ALLOWED;

  const managed = getManagedProfiles(recipient.detail).filter(
    ({ securityLevel }) => securityLevel > UnclaimedLevel,
  );
  const specialty = recipient.defaultSpecialtyName ?? '';
  const isOnlyEditor =
    managed.length > 0 &&
    managed.every(({ organizationAccountType }) => organizationAccountType === 'publisher') &&
    (specialty === PUBLICATION_EDITOR_SPECIALTY || !isApprovedSpecialty(specialty));
  return isOnlyEditor ? { canSendMessage: false, fallbackProfiles: managed } : ALLOWED;
}

const isOrganisation = ({ profileType }: Profile) => profileType === 'organization';

function getManagedProfiles(detail: ProfileDetail | null | undefined): Profile[] {
  return sortManagedReps(detail?.managedReps ?? []).map(({ managedProfile }) => managedProfile);
}
