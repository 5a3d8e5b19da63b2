import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';

import { completeSubmission, fetchDetailedSubmission } from '../submissionApi';

/** Submissions that may have been sent: the answer got lost. */
const unansweredIds = new Set<number>();

/** Sends a submission to its publisher, and never a second time because an answer got lost. */
export async function completeOnce(
  apiClient: ApiClient,
  submissionId: number,
  body: Parameters<typeof completeSubmission>[2],
): Promise<void> {
  if (await isSentAlready(apiClient, submissionId)) return;
  try {
    await completeSubmission(apiClient, submissionId, body);
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    unansweredIds.add(submissionId);
    if (!(await isSentAlready(apiClient, submissionId).catch(() => false))) throw error;
  }
}

async function isSentAlready(apiClient: ApiClient, submissionId: number): Promise<boolean> {
  if (!unansweredIds.has(submissionId)) return false;
  const { status } = await fetchDetailedSubmission(apiClient, submissionId);
  unansweredIds.delete(submissionId);
  return status !== 'unfinished';
}
