import type { ApiClient } from '@/core/api/ApiClient';
import { removeOnce } from '@/core/requests/refusals';
import { dropUnsent } from '@/core/storage/unsent';
import { t } from '@/core/texts/translations';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { deleteUnfinishedSubmission, fetchDetailedSubmission } from './submissionApi';
import { forgetSubmissionAttachments } from './submissionAttachments';
import { forgetSubmissionInfo } from './submissionInfoSaves';
import { getSubmissionThings } from './submissionThings';

/** Deletes a submission that was never sent, with all that the device kept of it. */
export async function deleteSubmission(apiClient: ApiClient, submissionId: number): Promise<void> {
  await removeOnce(
    () => deleteUnfinishedSubmission(apiClient, submissionId),
    async () => (await fetchDetailedSubmission(apiClient, submissionId)).status !== 'deleted',
  );
  forgetSubmissionInfo(submissionId);
  forgetSubmissionAttachments(submissionId);
  dropUnsent(getSubmissionThings(submissionId).unsentPhotos);
  showActionFeedback({ type: 'info', message: t('submissionDeleted') });
}
