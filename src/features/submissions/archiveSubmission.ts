import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { createListeners } from '@/core/createListeners';
import { t } from '@/core/texts/translations';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

const { subscribe, tell } = createListeners<[submissionId: number]>();

/** Tells when a submission was archived or taken back out. */
export const subscribeToArchivedSubmissions = subscribe;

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
  tell(submissionId);
}

export async function unarchiveSubmission(apiClient: ApiClient, submissionId: number): Promise<void> {
  await apiClient.post(apiPath`/v2/submissions/${submissionId}/unarchive`);
  showActionFeedback({ type: 'info', message: t('submissionUnarchived') });
  tell(submissionId);
}
