import { screen } from '@testing-library/react';

import type { Submission } from '@/domain/submissions/submission';

import { createInvite } from '../../../../test/invites';
import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createPricingOption, createSubmission } from '../../../../test/submissions';
import { SubmissionDetailContent } from './SubmissionDetailContent';

const MINUTE = 60_000;
const sheet = {
  id: 4,
  uuid: 'sheet',
  dateCreated: 1,
  deletedDate: null,
  extension: 'pdf',
  filename: 'Salt.pdf',
  filesize: 1000,
  purpose: 'otherDoc',
  uploadMethod: 'fileupload',
  hasSensitiveContent: false,
} as const;

async function show(submission: Partial<Submission>) {
  renderInApp(
    <SubmissionDetailContent
      bg="#ffffff"
      refreshInvite={() => {}}
      submission={createSubmission(submission)}
      teamInvite={createInvite()}
      viewerSession={createSession()}
    />,
    { apiClient: new PretendApi(), route: { name: 'submission' } },
  );
  await screen.findByText('Additional Info');
  return screen.getAllByRole('heading').map(({ textContent }) => textContent);
}

const always = ['Team Credits', 'Wardrobe Credits', 'Statement', 'Call for Work', 'Additional Info'];

test.each<{ what: string; submission: Partial<Submission>; adds: string[] }>([
  { what: 'an unfinished one', submission: { status: 'unfinished' }, adds: ['Status'] },
  { what: 'one that waits', submission: { status: 'submitted' }, adds: ['Timeline'] },
  {
    what: 'one that is out',
    submission: {
      status: 'published',
      tearSheets: [{ attachment: sheet, availableDate: Date.now() - MINUTE }],
    },
    adds: ['Tear Sheets', 'Timeline'],
  },
  {
    what: 'one that comes out in a minute',
    submission: {
      status: 'accepted',
      tearSheets: [{ attachment: sheet, availableDate: Date.now() + MINUTE }],
    },
    adds: ['Timeline'],
  },
  {
    what: 'one with papers',
    submission: { status: 'rejected', attachments: [sheet] },
    adds: ['Attachments', 'Status'],
  },
])('$what has $adds', async ({ submission, adds }) => {
  const headings = await show(submission);
  expect([...headings].sort()).toEqual([...always, ...adds].sort());
  expect(screen.queryByText('Past work from these members') === null).toBe(
    submission.status === 'unfinished',
  );
});

test.each<{ submission: Partial<Submission>; says: RegExp }>([
  { submission: { status: 'submitted', autoRejectAfter: 30 }, says: /Decision by\s*TBD/ },
  { submission: { status: 'accepted', autoRejectAfter: 30 }, says: /^(?!.*Decision by)/s },
  { submission: {}, says: /Date Submitted\s*Not submitted yet/ },
  {
    submission: { amountPaid: '12.50', pricingOption: createPricingOption() },
    says: /Not refundable\s*Total Paid: \$12\.5/,
  },
])('$submission says $says', async ({ submission, says }) => {
  await show(submission);
  expect(document.body.textContent).toMatch(says);
});
