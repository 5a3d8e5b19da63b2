import { isOwn } from '../profile/profileRights';
import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { isStaff } from '../session/speaker';
import { getCallOf, getParty, isLocked, type StoredSubmission, submissions } from './submissions';

/** The submission that a path names, for its submitter, its magazine and staff; a decided one for everybody. */
export function getSubmission(call: Call): StoredSubmission {
  const submission = call.db.get(submissions).get(Number(call.param('id')));
  if (!submission) throw new Refusal('notFound', 'Submission not found');
  const isOpen = submission.status === 'accepted' || submission.status === 'published';
  const magazine = getParty(call.db, getCallOf(call.db, submission).ownerId);
  if (!isOpen && !isSubmitter(call, submission) && !isOwn(call, magazine)) {
    throw new Refusal('unauthorized', 'You can’t see this submission.');
  }
  return submission;
}

/** The same, for those who submitted it and for staff. */
export function getOwnSubmission(call: Call): StoredSubmission {
  call.requireMember();
  const submission = getSubmission(call);
  if (!isSubmitter(call, submission)) {
    throw new Refusal('unauthorized', 'Only who submitted it can do that.');
  }
  return submission;
}

/** The same, as long as it can be changed; staff help later too. */
export function getEditableSubmission(call: Call): StoredSubmission {
  const submission = getOwnSubmission(call);
  if (isLocked(call.db, submission) && !isStaff(call.viewer))
    throw new Refusal('userError', 'This submission can’t be changed any more.');
  return submission;
}

const isSubmitter = (call: Call, { submitterId }: StoredSubmission) =>
  isOwn(call, getParty(call.db, submitterId)) || isStaff(call.viewer);
