import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { t } from '@/core/texts/translations';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

type SubmissionListener = (submissionId: number) => void;

const listeners = new Set<SubmissionListener>();

/** Tells when a submission was archived or taken back out. */
export function subscribeToArchivedSubmissions(listener: SubmissionListener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export async function archiveSubmission(apiClient: ApiClient, submissionId: number): Promise<void> {
  await apiClient.post(apiPath`/v2/submissions/${submissionId}/archive`);
  showActionFeedback({
    type: 'info',
    message: t('submissionArchived'),
    duration: 5000,
    undo: () =>
      unarchiveSubmission(apiClient, submissionId).catch(() =>
        showActionFeedback({ type: 'error', message: t('somethingWentWrong') }),
      ),
  });
  tellListeners(submissionId);
}

export async function unarchiveSubmission(apiClient: ApiClient, submissionId: number): Promise<void> {
  await apiClient.post(apiPath`/v2/submissions/${submissionId}/unarchive`);
  showActionFeedback({ type: 'info', message: t('submissionUnarchived') });
  tellListeners(submissionId);
}

function tellListeners(submissionId: number) {
  for (const listener of listeners) listener(submissionId);
}
