import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import type { SubmissionListParams } from '@/domain/submissions/parseSubmissionListParams';
import type { Submission } from '@/domain/submissions/submission';
import type { Page } from '@/ui/lists/usePageLoader';

import { type ListedSubmission, toListedSubmission } from './list/listedSubmission';

interface SubmissionPageRequest extends SubmissionListParams {
  /** Whose submissions. */
  readonly slug: string;
  readonly offset: number;
  readonly limit: number;
}

/** A page of what a profile submitted, the latest activity first. */
export async function fetchSubmissions(
  apiClient: ApiClient,
  { slug, offset, limit, search, status, archived }: SubmissionPageRequest,
): Promise<Page<ListedSubmission>> {
  const path = apiPath`/v2/profiles/${slug}/submissions`;
  const query = {
    offset,
    limit,
    search: search || undefined,
    status: status || undefined,
    archived: archived ?? (status || search ? undefined : false),
  };
  const { records, context } = await apiClient.getRequiredRecordsWithContext<Submission>(
    path,
    'submission',
    query,
  );
  return { data: records.map(toListedSubmission), complete: context?.complete };
}
