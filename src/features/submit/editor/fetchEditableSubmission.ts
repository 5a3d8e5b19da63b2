import type { ApiClient } from '@/core/api/ApiClient';
import { finishAutosaves } from '@/features/add-work/card/autosave';

import type { Submission } from '../submission';
import { fetchDetailedSubmission } from '../submissionApi';
import { finishSubmissionInfo, restoreSubmissionInfo } from './info/submissionInfoSaves';

/** A submission with all that its member did, also what they wrote the moment they left. */
export async function fetchEditableSubmission(
  apiClient: ApiClient,
  { submissionId }: { readonly submissionId: number },
): Promise<Submission> {
  await finishAutosaves();
  await finishSubmissionInfo(apiClient, submissionId).catch(() => {}); // the editor tries again, and says so
  const submission = await fetchDetailedSubmission(apiClient, submissionId, { includeDeletedWorks: false });
  return restoreSubmissionInfo(submission);
}
