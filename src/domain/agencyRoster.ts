import type { Session } from '@/core/session';
import { UnclaimedLevel } from '@/domain/enums';
import { isRep, isSupportAdmin } from '@/domain/permissions';
import { isAgencyProfile, isPremiumAgencyProfile } from '@/domain/profileRules';
import { isTalentAgencySpecialty } from '@/domain/specialties';
import type { Profile } from '@/features/profile/profile';

export function canEditRoster(session: Session, profile: Profile): boolean {
  return isAgencyProfile(profile) && (isSupportAdmin(session) || isRep(session, profile));
}

/** Whether an agency's page offers the list of its talents. */
export function canShowAgencyRoster(session: Session, profile: Profile): boolean {
  const mayShow = canEditRoster(session, profile) || isPremiumAgencyProfile(profile);
  return (
    (mayShow && isTalentAgencySpecialty(profile.defaultSpecialtyName)) ||
    profile.securityLevel === UnclaimedLevel
  );
}
