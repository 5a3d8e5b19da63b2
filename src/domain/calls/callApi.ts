import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { Submission } from '@/domain/submissions/submission';

import { type DetailedSubmissionCategory, isDetailedSubmissionCategory } from './callRules';
import { completeCall } from './completeCall';
import type { SavedSubmissionCategory, SubmissionCategory } from './submissionCategory';

/** Names all calls for their changes. */
export const CALLS = 'call';
export const getCallThing = (callId: number) => `${CALLS}/${callId}`;

/** Names them for who saves them for later, or forgets them again. */
export const CALL_SAVES = 'call-save';
export const getCallSaveThing = (callId: number) => `${CALL_SAVES}/${callId}`;

export async function fetchDetailedCategory(
  apiClient: ApiClient,
  { orgSlug, catSlug }: { readonly orgSlug: string; readonly catSlug: string },
): Promise<DetailedSubmissionCategory> {
  const path = apiPath`/v2/profiles/${orgSlug}/submission-categories/${catSlug}`;
  const call = await apiClient.getRequiredRecord<SubmissionCategory>(path, 'submissionCategory');
  if (!isDetailedSubmissionCategory(call)) {
    throw new Error('Expected DetailedSubmissionCategory in response');
  }
  return completeCall(call);
}

export async function saveCategory(apiClient: ApiClient, { catId }: { readonly catId: number }) {
  await apiClient.post(apiPath`/v2/submission-categories/${catId}/save`, {});
}

export async function unSaveCategory(apiClient: ApiClient, { catId }: { readonly catId: number }) {
  await apiClient.post(apiPath`/v2/submission-categories/${catId}/unsave`, {});
}

/** The calls that the member saved, latest first. */
export function fetchSavedCategories(
  apiClient: ApiClient,
  query: ApiQuery,
): Promise<SavedSubmissionCategory[]> {
  const path = '/v2/current-profile/saved-categories';
  return apiClient.getRequiredRecords<SavedSubmissionCategory>(path, 'savedSubmissionCategory', query);
}

interface UnfinishedSubmissionParams {
  readonly submitterSlug: string;
  readonly orgSlug: string;
  readonly catSlug: string;
}

/** What somebody began to submit to a call, if anything. */
export function fetchUnfinishedSubmission(
  apiClient: ApiClient,
  { submitterSlug, orgSlug, catSlug }: UnfinishedSubmissionParams,
): Promise<Submission | null> {
  const path = apiPath`/v2/profiles/${submitterSlug}/${orgSlug}/unfinished-submissions/${catSlug}`;
  return apiClient.getRecord<Submission>(path, 'submission');
}
