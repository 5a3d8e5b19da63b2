import type { Db } from '../db';
import { channels } from '../notifications/channels';
import { reps } from '../profile/reps';
import { random } from '../random';
import { addActivity } from './submissionNews';
import { getCallOf, type StoredSubmission } from './submissions';

const READING_MS = 4000;

const ANSWERS = [
  'Thank you for writing. I’ll show it to the team this afternoon.',
  'Good to know, thanks! We’ll come back to you before the end of the week.',
  'Noted. Could you also send us the names for the captions, when you have a minute?',
  'That helps a lot, thank you.',
] as const;

/**
 * The magazine reads what it gets, and answers a little later; several messages in a row get one answer. An editor who
 * has the app open answers in person.
 */
export function answerSubmitter(db: Db, submission: StoredSubmission) {
  const written = submission.activity.at(-1)!;
  setTimeout(() => {
    if (submission.activity.at(-1) !== written) return;
    const editors = db.get(reps).of(getCallOf(db, submission).ownerId);
    if (editors.some(({ memberId }) => db.get(channels).isListening(memberId))) return;
    const text = random('answer', written.id).pick(ANSWERS);
    addActivity(db, submission, { type: 'add_message', text });
  }, READING_MS).unref();
}
