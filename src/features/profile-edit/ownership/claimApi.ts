import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import type { MergeResult } from '@/domain/profile/mergeRequests';
import type { ProfileSlug } from '@/domain/profile/profile';

/** The member sees that somebody is at work on it. */
const MERGE_PAUSE_MS = 2000;

/** Asks for a profile that nobody has claimed to become part of the member's own. */
export async function requestMerge(apiClient: ApiClient, { slug }: ProfileSlug): Promise<MergeResult> {
  const path = apiPath`/v2/profiles/${slug}/request-merge`;
  const answer = await apiClient.post(path, { source: 'unclaimed profile' });
  await new Promise((resolve) => {
    setTimeout(resolve, MERGE_PAUSE_MS);
  });
  const result = extractRecord<MergeResult>(answer, 'mergeResult');
  if (!result) throw new InvariantError('Missing merge result');
  return result;
}

/** Shows whose a profile is, with the token of a mail that went to its address. */
export async function verifyOwnershipEmail(
  apiClient: ApiClient,
  { slug, token }: ProfileSlug & { readonly token: string | null },
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/verify-ownership-email`, { token });
}
