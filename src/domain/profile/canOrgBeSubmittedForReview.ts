import type { Profile, ProfileDetail } from './profile';
import { isAgencyProfile, isPublisherProfile } from './profileRules';

/** Whether an organisation has all that our staff need to judge it. */
export function canOrgBeSubmittedForReview(
  { profile, detail }: { readonly profile: Profile; readonly detail?: ProfileDetail | null },
  hasSentBusinessInfo: boolean,
): boolean {
  if (!detail || !profile.fullName || !profile.defaultSpecialtyName || !detail.city) return false;
  if (isPublisherProfile(profile) && !(hasSentBusinessInfo && profile.logoUuid)) return false;

  const { website, instagram } = detail.contact ?? {};
  const hasLink = isAgencyProfile(profile) ? website : website || instagram;
  return Boolean(hasLink) && (detail.publicWorkCount ?? 0) > 0;
}
