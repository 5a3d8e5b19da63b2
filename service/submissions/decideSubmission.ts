import type { Db } from '../db';
import { holdWork, releaseWorks } from './sendSubmission';
import { addActivity } from './submissionNews';
import { getCallOf, getStandingWorks, type StoredSubmission } from './submissions';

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
  else for (const work of getStandingWorks(submission)) holdWork(db, submission, work);
  addActivity(db, submission, { type: 'sent_notification', notificationType: status, text });
}
