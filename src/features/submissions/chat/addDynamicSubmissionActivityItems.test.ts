import type { Submission, SubmissionActivity } from '@/domain/submissions/submission';

import { ana } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { createSubmission } from '../../../../test/submissions';
import { addDynamicSubmissionActivityItems } from './addDynamicSubmissionActivityItems';
import { createTempMessageItem } from './submissionChatItem';

const said = (id: number, message: string): SubmissionActivity => ({
  ...createTempMessageItem(ana, message),
  id,
  dateCreated: id * 1000,
});
const notice = (id: number, notificationType: string, body = 'Dear Ana'): SubmissionActivity => ({
  id,
  type: 'sent_notification',
  dateCreated: id * 1000,
  profile: vela,
  data: { notificationType, body },
});

const HOUR = 3_600_000;
const tearSheet = (availableDate: number) => ({ availableDate }) as Submission['tearSheets'][number];

test.each<{
  says: string;
  submission?: Partial<Submission>;
  /** Oldest first. */
  activity?: readonly SubmissionActivity[];
  /** From top to bottom, as the chat shows it. */
  shows: readonly (string | number)[];
}>([
  { says: 'one that was just sent', shows: ['safetyNotice', 'submissionCard'] },
  {
    says: 'one that is not sent yet',
    submission: { status: 'unfinished', dateSubmitted: null },
    shows: [],
  },
  {
    says: 'a draft that was deleted',
    submission: { status: 'deleted', dateSubmitted: null },
    shows: [],
  },
  {
    says: 'the newest message about other ways to talk',
    activity: [said(3, 'I am on Whats App'), said(4, 'or ana@vela.com'), said(5, 'Fine')],
    shows: ['submissionCard', 3, 4, 'safetyNotice', 5],
  },
  {
    says: 'an offer to somebody who wants none',
    submission: { optOutUpsells: true },
    activity: [said(3, 'It costs $20'), said(4, 'Oh')],
    shows: ['safetyNotice', 'submissionCard', 3, 'upsell', 4],
  },
  {
    says: 'an offer to somebody who takes them',
    activity: [said(3, 'by PayPal')],
    shows: ['safetyNotice', 'submissionCard', 3],
  },
  {
    says: 'one that was received',
    activity: [notice(3, 'received')],
    shows: ['safetyNotice', 'submissionCard', 3, 'timeline', 'recommendedActions'],
  },
  {
    says: 'one that was accepted',
    submission: { status: 'accepted' },
    activity: [notice(3, 'received'), notice(4, 'accepted')],
    shows: ['safetyNotice', 'submissionCard', 3, 'timeline', 4, 'recommendedActions'],
  },
  {
    says: 'one that was declined',
    submission: { status: 'rejected' },
    activity: [notice(3, 'received'), notice(4, 'rejected')],
    shows: ['safetyNotice', 'submissionCard', 3, 4, 'rejectionInfo'],
  },
  {
    says: 'pages to come out tomorrow',
    submission: { tearSheets: [tearSheet(Date.now() + HOUR)] },
    shows: ['safetyNotice', 'submissionCard'],
  },
  {
    says: 'pages that came out',
    submission: { tearSheets: [tearSheet(Date.now() + HOUR), tearSheet(Date.now() - HOUR)] },
    shows: ['safetyNotice', 'submissionCard', 'tearSheets'],
  },
])('$says', ({ submission, activity = [], shows }) => {
  const sent = createSubmission({
    status: 'submitted',
    dateCreated: 1000,
    dateSubmitted: 1000,
    ...submission,
  });
  const items = addDynamicSubmissionActivityItems(sent, [...activity].reverse());
  const names = items.map((item) => (item.type === 'dynamic' ? item.data.type : item.id));
  expect(names.reverse()).toEqual(shows);
});

test('a new message leaves the records of the other rows alone', () => {
  const submission = createSubmission({ status: 'submitted', dateSubmitted: 1000 });
  const activity = [notice(3, 'received')];
  const before = addDynamicSubmissionActivityItems(submission, activity);
  const after = addDynamicSubmissionActivityItems(submission, [said(9, 'Hello'), ...activity]);
  expect(after.slice(1).every((item, index) => item === before[index])).toBe(true);
});

test('a long text without a space is searched in no time', () => {
  const started = performance.now();
  addDynamicSubmissionActivityItems(createSubmission(), [said(3, 'a'.repeat(100_000))]);
  expect(performance.now() - started).toBeLessThan(200);
});
