import type { Db } from '../db';
import { addActivity } from '../submissions/submissionNews';
import { submissions } from '../submissions/submissions';
import type { StoredCall } from './calls';

/** Who has submitted counts on the date of publication: they hear when it moves, and why. */
export function tellOfNewDate(
  db: Db,
  { expectedPublicationDate: before }: StoredCall,
  { id, expectedPublicationDate: after }: StoredCall,
  reason: string | null,
) {
  if (before === after || after === null) return;
  const text = [`We now expect to publish this on ${formatDate(after)}.`, reason?.trim()];
  for (const submission of db.get(submissions).all) {
    const isWaiting = submission.status === 'submitted' || submission.status === 'accepted';
    if (submission.callId !== id || !isWaiting) continue;
    addActivity(db, submission, {
      type: 'sent_notification',
      notificationType: 'publicationDateChanged',
      text: text.filter(Boolean).join(' '),
    });
  }
}

const formatDate = (date: number) => new Date(date).toLocaleDateString('en-US', { dateStyle: 'long' });
