import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Comment } from '@/domain/works/comment';
import { createTempMessageItem } from '@/features/submissions/chat/submissionChatItem';

import { ana } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { createSubmission } from '../../../../test/submissions';
import { createWork } from '../../../../test/works';
import { sendReport } from './sendReport';

const work = createWork();
const comment: Comment = {
  id: 5,
  body: 'Buy now!\nCheap!',
  profile: { ...ana, id: 8, fullName: 'Bo Lind' },
  replyToId: null,
  dateCreated: 1,
  dateDeleted: null,
};
const route = { key: 'k', name: 'standalone-work-detail', params: {} };
const member = { profileId: 7, email: 'ana@example.com', fullName: 'Ana Prado' };
const visitor = { email: 'eve@example.com', fullName: 'Eve' };

test.each([
  { reporter: member, sent: { fullName: null } },
  { reporter: visitor, sent: visitor },
])('a photo is reported by $reporter.fullName', async ({ reporter, sent }) => {
  const apiClient = new PretendApi().on('POST /v2/works/w1/report', {});
  const content = { type: 'work', context: work } as const;
  await sendReport(apiClient, { content, reportType: 'spam', reporter, route });
  expect(apiClient.received('POST /v2/works/w1/report')).toEqual([{ reportType: 'spam', ...sent }]);
});

test('a comment is reported by e-mail, which needs an address', async () => {
  const apiClient = new PretendApi().on('POST /email/send-support-email', {});
  const request = {
    content: { type: 'comment', context: { comment, work } },
    reportType: 'This comment is spam',
    route,
  } as const;
  await sendReport(apiClient, { ...request, reporter: member });
  const [email] = apiClient.received('POST /email/send-support-email') as { subject: string; body: string }[];
  expect(email!.subject).toBe('Comment reported: 5 by: Ana Prado');
  expect(email!.body).toContain('\n  Comment Content:\nBuy now!\nCheap!\n\nLinks\n  Work: ');
  expect(email!.body).toMatch(/Comment Reporter: .*\/admin\/profile\/7\n/);

  await expect(sendReport(apiClient, { ...request, reporter: { ...member, email: null } })).rejects.toThrow(
    'no valid email address found for Ana Prado',
  );
});

test('a call for work is reported by e-mail', async () => {
  const apiClient = new PretendApi().on('POST /email/send-support-email', {});
  const call = { id: 9, slug: 'night', title: 'Night', owner: { ...ana, id: 8, slug: 'vela' } };
  const content = { type: 'callForWork', context: call as SubmissionCategory } as const;
  await sendReport(apiClient, {
    content,
    reportType: 'This call for work is a scam',
    reporter: visitor,
    route,
  });
  const [email] = apiClient.received('POST /email/send-support-email') as { subject: string; body: string }[];
  expect(email!.subject).toBe('Call for Work reported: 9 by: Eve');
  expect(email!.body).toContain('reported by an external user with email: eve@example.com and name: Eve\n');
  expect(email!.body).toMatch(/ {2}Call for Work: .*\/admin\/category\/9\n/);
});

test('a message about a submission is reported with its words', async () => {
  const apiClient = new PretendApi().on('POST /email/send-support-email', {});
  const message = { ...createTempMessageItem(vela, 'Pay me\nin cash'), id: 5 };
  const content = {
    type: 'submissionMessage',
    context: { submission: createSubmission(), message },
  } as const;
  await sendReport(apiClient, { content, reportType: 'This message is spam', reporter: member, route });
  const [email] = apiClient.received('POST /email/send-support-email') as { subject: string; body: string }[];
  expect(email!.subject).toBe('Message reported: 5 on Submission: 77 by: Ana Prado');
  expect(email!.body).toContain('        Message Author: Vela (70)\n');
  expect(email!.body).toContain('\n        Message Content:\nPay me\nin cash\n\nLinks\n');
});
