import type { ApiClient } from '@/core/api/ApiClient';
import { makeOnce } from '@/core/requests/makeOnce';
import { completeSubmission, fetchDetailedSubmission } from '@/domain/submissions/submissionApi';

/** Sends a submission to its publisher, and never a second time because an answer got lost. */
export function completeOnce(
  apiClient: ApiClient,
  submissionId: number,
  body: Parameters<typeof completeSubmission>[2],
): Promise<unknown> {
  return makeOnce<unknown>(`submission/${submissionId}/sent`, {
    before: null,
    async find() {
      const { status } = await fetchDetailedSubmission(apiClient, submissionId);
      return status !== 'unfinished' && status !== 'deleted';
    },
    make: () => completeSubmission(apiClient, submissionId, body),
  });
}
