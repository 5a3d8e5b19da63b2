import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { canProfileSubmit } from '@/domain/profile/profileRules';

/** Whose submissions a member sees: the asked-for profile's when it is theirs, or those of whom they act for. */
export function getSubmitterProfile({ profile, detail }: LoggedInSession, slug: string | null): Profile {
  const own = [profile, ...(detail.managedReps ?? []).map(({ managedProfile }) => managedProfile)];
  const asked = own.find((one) => one.slug === slug);
  if (asked) return asked;
  const org = getDefaultOrgForRep(detail);
  return org && canProfileSubmit(org) ? org : profile;
}
