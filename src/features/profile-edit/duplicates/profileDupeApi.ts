import type { ApiClient } from '@/core/api/ApiClient';
import {
  canProfileDupeBeMergedByUser,
  shouldProfileDupeBeShownDuringSignup,
} from '@/domain/profile/profileDupes';
import { fetchProfileDupes } from '@/features/profile/profileApi';
import type { ProfileDupe } from '@/features/profile/profileDupe';

interface DupeQuery {
  /** Whose second profiles are wanted. */
  readonly slug: string;
  /** A new member only hears of those that matter. */
  readonly isSignup: boolean;
  /** Staff look at the list of somebody else. */
  readonly isAdminViewer: boolean;
}

/** The profiles that may belong to the same person, and that the viewer can join with this one. */
export async function fetchUserMergeableProfileDupes(
  apiClient: ApiClient,
  { slug, isSignup, isAdminViewer }: DupeQuery,
): Promise<ProfileDupe[]> {
  const dupes = await fetchProfileDupes(apiClient, { slug });
  return sortProfileDupes(
    dupes.filter(
      (dupe) =>
        canProfileDupeBeMergedByUser(dupe, isAdminViewer) &&
        (!isSignup || shouldProfileDupeBeShownDuringSignup(dupe)),
    ),
  );
}

/** The best established first, then the surest, then the newest. */
export function sortProfileDupes(dupes: readonly ProfileDupe[]): ProfileDupe[] {
  return [...dupes].sort(
    (a, b) =>
      b.profile.securityLevel - a.profile.securityLevel ||
      b.confidenceScore - a.confidenceScore ||
      b.profile.id - a.profile.id,
  );
}
