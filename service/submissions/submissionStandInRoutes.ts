import { Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { createTearSheet } from './createSubmissions';
import { decideSubmission } from './decideSubmission';
import { addActivity } from './submissionNews';
import { type StoredSubmission, submissions } from './submissions';

/** Moves the magazine's hand: nobody reads submissions here. */
export const submissionStandInRoutes: Routes = {
  'POST /stand-in/submissions/:id/accept': (call) => decideSubmission(call.db, getAny(call), 'accepted'),
  'POST /stand-in/submissions/:id/reject': (call) => decideSubmission(call.db, getAny(call), 'rejected'),
  'POST /stand-in/submissions/:id/cancel': (call) => decideSubmission(call.db, getAny(call), 'canceled'),
  'POST /stand-in/submissions/:id/message': (call) => {
    const text = call.bodyText('body') ?? 'Thank you. One question: who made the coat?';
    addActivity(call.db, getAny(call), { type: 'add_message', text });
  },
  'POST /stand-in/submissions/:id/tear-sheet': (call) => {
    const submission = getAny(call);
    const sheet = createTearSheet(call.db.get(submissions).createPartId(), submission.title, Date.now());
    submission.tearSheets.push(sheet);
    addActivity(call.db, submission, { type: 'add_message', text: 'It is out. Here is your page.' });
  },
};

function getAny(call: Call): StoredSubmission {
  const submission = call.db.get(submissions).get(Number(call.param('id')));
  if (!submission) throw new Refusal('notFound', 'Submission not found');
  return submission;
}
