import type { LoggedInSession } from '@/core/session/session';
import { isRep } from '@/domain/profile/permissions';
import type { Submission } from '@/domain/submissions/submission';

/** Whether the viewer submitted it, or represents who did. */
export const isOwnSubmission = (
  viewerSession: LoggedInSession,
  { submitter }: Pick<Submission, 'submitter'>,
): boolean => submitter.id === viewerSession.profile.id || isRep(viewerSession, submitter);
