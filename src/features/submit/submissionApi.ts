import type { ApiClient, ApiQuery } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';

import type { Submission } from './submission';

/** A submission with its works. */
export function fetchDetailedSubmission(
  apiClient: ApiClient,
  submissionId: number,
  query?: ApiQuery,
): Promise<Submission> {
  const path = apiPath`/v2/submissions/${submissionId}/detail`;
  return apiClient.getRequiredRecord<Submission>(path, 'submission', query);
}
