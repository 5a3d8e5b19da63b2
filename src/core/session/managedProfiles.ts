import { isLoggedIn, type LoggedInSession, type Session } from '@/core/session/session';
import { PendingLevel, StaffLevel, UnclaimedLevel } from '@/core/vocabulary/enums';
import type { ManagedRep, Profile, ProfileDetail } from '@/domain/profile/profile';

type Reps = Pick<ProfileDetail, 'managedReps'>;

/** The best established profiles first, then by name. */
export function sortManagedReps(reps: readonly ManagedRep[]): ManagedRep[] {
  return [...reps].sort(
    ({ managedProfile: a }, { managedProfile: b }) =>
      b.securityLevel - a.securityLevel || a.fullName.localeCompare(b.fullName),
  );
}

export function getDefaultManagedRep(detail: Reps): ManagedRep | null {
  const organizations = (detail.managedReps ?? []).filter(
    ({ managedProfile }) =>
      managedProfile.profileType === 'organization' && managedProfile.securityLevel >= PendingLevel,
  );
  return sortManagedReps(organizations)[0] ?? null;
}

/** The organisation that a member acts for unless they choose another one. */
export function getDefaultOrgForRep(detail: Reps): Profile | null {
  return getDefaultManagedRep(detail)?.managedProfile ?? null;
}

/** All that a member may act as: themselves first. */
export function getSelectableProfiles(session: Session): Profile[] {
  if (!isLoggedIn(session)) return [];
  const managed = sortManagedReps(session.detail.managedReps ?? []).map(
    ({ managedProfile }) => managedProfile,
  );
  return [session.profile, ...managed.filter(({ securityLevel }) => securityLevel > UnclaimedLevel)];
}

/** Suggestions without whom the viewer can't follow or write to: themselves, what they represent, and across a block. */
export function leaveOutOwnAndBlocked<TEntry extends { readonly profile: Profile }>(
  session: Session,
  entries: readonly TEntry[],
): TEntry[] {
  const own = getSelectableProfiles(session).map(({ id }) => id);
  return entries.filter(({ profile }) => !own.includes(profile.id) && !profile.blockStatus);
}

/** Whether the viewer acts for a profile: for their own, for those that they represent, and our team for all. */
export function mayActFor(session: Session | null, slug: string): boolean {
  if (!isLoggedIn(session)) return false;
  const { profile, detail } = session;
  return (
    profile.slug === slug ||
    profile.securityLevel >= StaffLevel ||
    (detail.managedReps?.some(({ managedProfile }) => managedProfile.slug === slug) ?? false)
  );
}

export function getManagedOrgBySlug(session: LoggedInSession, slug: string): Profile | null {
  const rep = session.detail.managedReps?.find(
    ({ managedProfile }) => managedProfile.profileType === 'organization' && managedProfile.slug === slug,
  );
  return rep?.managedProfile ?? null;
}

/** The organisation whose submissions a rep sees first. */
export function getPrimarySubmissionOrg(managedReps: readonly ManagedRep[] | null | undefined) {
  const rep = managedReps?.find(
    ({ managedProfile }) =>
      managedProfile.securityLevel > UnclaimedLevel &&
      managedProfile.profileType === 'organization' &&
      managedProfile.acceptsSubmissions,
  );
  return rep?.managedProfile ?? null;
}
