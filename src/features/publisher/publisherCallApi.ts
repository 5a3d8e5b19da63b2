import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';
import { change } from '@/core/requests/changes';
import { CALLS } from '@/domain/calls/callApi';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

/** A call as the service takes it: its genres are one text, and some fields may be empty. */
export type SentCall = Partial<
  Omit<SubmissionCategory, 'genres' | 'autoRejectDays' | 'imageRequirements' | 'adminTags' | 'boost'>
> & {
  readonly genres: string | null;
  readonly autoRejectDays?: number | null;
  readonly imageRequirements?: readonly object[];
  readonly adminTags?: string | readonly string[] | null;
  readonly boost?: number | null;
  /** Tells those who submitted why they wait longer, or shorter. */
  readonly expectedPublicationDateChangeReason?: string | null;
};

export async function createCategory(
  apiClient: ApiClient,
  { category }: { readonly category: SentCall },
): Promise<SubmissionCategory> {
  const answer = await change(`${CALLS}/new`, () =>
    apiClient.post('/v2/submission-categories/admin/add', category),
  );
  return extractRequiredRecord(answer, 'submissionCategory', 'category expected in response');
}

export async function updateOrgCategory(
  apiClient: ApiClient,
  { category }: { readonly category: SentCall & { readonly id: number } },
): Promise<SubmissionCategory> {
  const path = apiPath`/v2/submission-categories/admin/${category.id}/update`;
  const answer = await apiClient.post(path, category);
  return extractRequiredRecord(answer, 'submissionCategory', 'Expecting category in response');
}

/** Changes what staff looks after, and nothing else. */
export async function quickEditCategory(
  apiClient: ApiClient,
  { categoryId, values }: { readonly categoryId: number; readonly values: object },
): Promise<SubmissionCategory> {
  const path = apiPath`/v2/submission-categories/${categoryId}/quick-edit`;
  const answer = await apiClient.post(path, values);
  return extractRequiredRecord(answer, 'submissionCategory', 'Expected category in response');
}

/** A call with all that its magazine may change, drafts included. */
export function fetchOrgCategory(
  apiClient: ApiClient,
  { categoryId, includeDeletedOpts }: { readonly categoryId: number; readonly includeDeletedOpts?: boolean },
): Promise<SubmissionCategory> {
  const path = apiPath`/v2/submission-categories/admin/${categoryId}`;
  return apiClient.getRequiredRecord<SubmissionCategory>(path, 'submissionCategory', { includeDeletedOpts });
}

interface OrgId {
  readonly orgId: number;
}

export function fetchMostRecentPublishedCategory(
  apiClient: ApiClient,
  { orgId }: OrgId,
): Promise<SubmissionCategory | null> {
  const path = apiPath`/v2/submission-categories/admin/${orgId}/most-recent-published`;
  return apiClient.getRecord<SubmissionCategory>(path, 'submissionCategory');
}

interface PublicActiveCategoriesCount {
  readonly publicActiveCategoriesCount: number;
}

export function fetchPublicActiveCategoriesCount(
  apiClient: ApiClient,
  { orgId }: OrgId,
): Promise<PublicActiveCategoriesCount> {
  const path = apiPath`/v2/submission-categories/admin/${orgId}/public-active-count`;
  return apiClient.getRequiredRecord<PublicActiveCategoriesCount>(path, 'publicActiveCategoriesCount');
}
