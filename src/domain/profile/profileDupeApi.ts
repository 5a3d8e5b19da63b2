import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord, extractRecords } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { config } from '@/core/settings/config';
import { platformOS } from '@/core/settings/thisPlatform';
import type { ProfileDupe } from '@/features/profile/profileDupe';

import {
  getAndUpdateMergeRequests,
  isSamePair,
  type MergeResult,
  type StoredMergeRequest,
} from './mergeRequests';
import type { ProfileEmail, ProfileSlug } from './profile';
import { fetchProfileDupes } from './profileApi';
import { canProfileDupeBeMergedByUser, shouldProfileDupeBeShownDuringSignup } from './profileDupes';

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

interface MultiMerge {
  /** Whose wish it is. */
  readonly requesterProfileId: number;
  readonly slugs: readonly string[];
  readonly isSignup: boolean;
}

/** Joins profiles with the member's own. Gives what came of each, and remembers it on this phone. */
export async function mergeMultipleProfiles(
  apiClient: ApiClient,
  { requesterProfileId: requestorId, slugs, isSignup }: MultiMerge,
): Promise<StoredMergeRequest[]> {
  const source = `merge tool - ${isSignup ? 'signup' : 'account settings'}`;
  const answer = await apiClient.post('/v2/request-profile-multi-merge', { slugs, source });
  const results = extractRecords<MergeResult>(answer, 'mergeResult');
  if (!results?.length) throw new InvariantError('Missing merge results');
  const updates = results.flatMap(({ profileId, status }) =>
    profileId ? [{ requestorId, mergeProfileId: profileId, status }] : [],
  );
  if (updates.length === 0) throw new InvariantError('No results after merge');

  const stored = await getAndUpdateMergeRequests(updates);
  return updates.map((update) => {
    const request = stored.find((one) => isSamePair(one, update));
    if (!request) throw new InvariantError('Missing merge result');
    return request;
  });
}

export interface VerificationEmail {
  /** Where it went, as far as the member may know. */
  readonly email?: string | null;
}

/** Sends a link to the address of a profile. Whoever follows it owns the profile, and goes on to the target. */
export async function sendOwnershipEmail(
  apiClient: ApiClient,
  { slug, targetPath }: { readonly slug: string; readonly targetPath: string },
): Promise<VerificationEmail> {
  const path = apiPath`/v2/profiles/${slug}/send-ownership-verification-email`;
  const answer = await apiClient.post(path, { target: targetPath, baseUrl: config.appUrl });
  const email = extractRecord<VerificationEmail>(answer, 'verificationEmail');
  if (!email) throw new InvariantError('Missing email verification request result');
  return email;
}

/** Logs this phone in with another account of the same member. */
export async function logInToLinkedAccount(apiClient: ApiClient, { slug }: ProfileSlug): Promise<void> {
  await apiClient.post('/v2/linked-account-login', { loginSlug: slug, appPlatform: platformOS });
}

export function fetchProfileEmails(apiClient: ApiClient, { slug }: ProfileSlug): Promise<ProfileEmail[]> {
  return apiClient.getRequiredRecords<ProfileEmail>(apiPath`/v2/profiles/${slug}/emails`, 'profileEmail');
}
