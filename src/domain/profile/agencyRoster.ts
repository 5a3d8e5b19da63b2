import type { Session } from '@/core/session/session';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { isTalentAgencySpecialty } from '@/domain/specialties/specialties';

import { isRep, isSupportAdmin } from './permissions';
import type { Profile } from './profile';
import { isAgencyProfile, isPremiumAgencyProfile } from './profileRules';

export function canEditRoster(session: Session, profile: Profile): boolean {
  return isAgencyProfile(profile) && (isSupportAdmin(session) || isRep(session, profile));
}

/** What a link to somebody's photos names: an agency's page would begin with its talents. */
export const getPhotosSection = (session: Session, profile: Profile) =>
  canShowAgencyRoster(session, profile) ? 'featuredWork' : null;

/** Whether an agency's page offers the list of its talents. */
export function canShowAgencyRoster(session: Session, profile: Profile): boolean {
  const mayShow = canEditRoster(session, profile) || isPremiumAgencyProfile(profile);
  return (
    (mayShow && isTalentAgencySpecialty(profile.defaultSpecialtyName)) ||
    profile.securityLevel === UnclaimedLevel
  );
}
