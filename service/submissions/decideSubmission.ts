import type { Db } from '../db';
import { releaseWorks } from './sendSubmission';
import { addActivity } from './submissionNews';
import { getCallOf, type StoredSubmission } from './submissions';

/** What becomes of a submission; the submitter gets the magazine's letter about it. */
export function decideSubmission(
  db: Db,
  submission: StoredSubmission,
  status: 'accepted' | 'rejected' | 'canceled',
  /** In place of the letter that the call has for it. */
  words?: string,
) {
  const { acceptText, rejectText, cancelText } = getCallOf(db, submission);
  const text = words || { accepted: acceptText, rejected: rejectText, canceled: cancelText }[status];
  submission.status = status;
  submission.statusDate = Date.now();
  if (status !== 'accepted') releaseWorks(submission);
  addActivity(db, submission, { type: 'sent_notification', notificationType: status, text });
}
