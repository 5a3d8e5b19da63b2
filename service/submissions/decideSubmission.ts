import type { Db } from '../db';
import { getOption, holdWorks, releaseWorks } from './sendSubmission';
import { addActivity } from './submissionNews';
import { getCallOf, type StoredSubmission } from './submissions';

const DAY = 86_400_000;
const REFUND_TEXT = 'Your fee is on its way back to you. It takes a few days to arrive.';

/** What becomes of a submission; the submitter gets the magazine's letter about it. */
export function decideSubmission(
  db: Db,
  submission: StoredSubmission,
  status: 'accepted' | 'rejected' | 'canceled',
  /** In place of the letter that the call has for it. */
  words?: string,
) {
  const { expectedDaysUntilPublished: days, ...call } = getCallOf(db, submission);
  const text =
    words || { accepted: call.acceptText, rejected: call.rejectText, canceled: call.cancelText }[status];
  submission.status = status;
  submission.statusDate = Date.now();
  if (status === 'accepted') {
    if (days) submission.expectedPublicationDate = submission.statusDate + days * DAY;
    holdWorks(db, submission);
  } else releaseWorks(submission);
  addActivity(db, submission, { type: 'sent_notification', notificationType: status, text });
  const isRefunded = submission.paid && getOption(db, submission)?.refundPolicyStr === 'refund_if_rejected';
  if (status === 'rejected' && isRefunded)
    addActivity(db, submission, { type: 'refunded_submission', text: REFUND_TEXT });
}
