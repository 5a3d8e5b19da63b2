import type { LoggedInSession } from '@/core/session/session';
import { isRep, isSupportAdmin } from '@/domain/profile/permissions';
import type { Submission, SubmissionStatus } from '@/features/submit/submission';

const editableStatuses: readonly SubmissionStatus[] = ['unfinished', 'submitted', 'accepted'];

/** Whether the viewer may open the submission in the editor again. */
export function canEditSubmission(
  viewerSession: LoggedInSession,
  { submitter, locked, status }: Pick<Submission, 'submitter' | 'locked' | 'status'>,
): boolean {
  if (isSupportAdmin(viewerSession)) return true;
  const isOwn = submitter.id === viewerSession.profile.id || isRep(viewerSession, submitter);
  return isOwn && !locked && editableStatuses.includes(status);
}
