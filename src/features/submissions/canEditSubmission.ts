import type { LoggedInSession } from '@/core/session/session';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { Submission, SubmissionStatus } from '@/domain/submissions/submission';

import { isOwnSubmission } from './isOwnSubmission';

const editableStatuses: readonly SubmissionStatus[] = ['unfinished', 'submitted', 'accepted'];

/** Whether the viewer may open the submission in the editor again. */
export function canEditSubmission(
  viewerSession: LoggedInSession,
  { submitter, locked, status }: Pick<Submission, 'submitter' | 'locked' | 'status'>,
): boolean {
  if (isSupportAdmin(viewerSession)) return true;
  return isOwnSubmission(viewerSession, { submitter }) && !locked && editableStatuses.includes(status);
}
