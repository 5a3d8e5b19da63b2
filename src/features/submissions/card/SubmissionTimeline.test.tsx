import { render } from '@testing-library/react';

import type { Submission } from '@/domain/submissions/submission';
import { DarkTheme } from '@/ui/theme/themes';

import { createCall } from '../../../../test/orgs';
import { createSubmission } from '../../../../test/submissions';
import { SubmissionTimeline } from './SubmissionTimeline';

const on = (month: number, day: number, year = 2027) => new Date(year, month - 1, day, 12).getTime();

beforeEach(() => vi.spyOn(Date, 'now').mockReturnValue(on(2, 1)));
afterEach(() => vi.restoreAllMocks());

test.each<{ submission: Partial<Submission>; reads: string }>([
  {
    submission: { status: 'submitted', dateSubmitted: on(1, 20), decisionDueDate: on(2, 19) },
    reads: 'Submitted Jan 20 Decision Feb 19 Publish TBD',
  },
  {
    submission: { status: 'submitted', expectedPublicationDate: on(3, 1) },
    reads: 'Submitted Decision Publish Mar 1–Mar 31',
  },
  {
    submission: {
      status: 'submitted',
      expectedPublicationDate: on(6, 15),
      category: createCall({ expectedPublicationDate: on(4, 1) }), // moved to an earlier day
    },
    reads: 'Submitted Decision Publish Apr 1–May 1',
  },
  {
    submission: { status: 'accepted', category: createCall({ expectedPublicationDate: on(7, 20) }) },
    reads: 'Submitted Accepted Publish Jul 20–\nAug 19, 2027',
  },
  {
    submission: { status: 'accepted', statusDate: on(1, 25), decisionDueDate: on(2, 19) },
    reads: 'Submitted Accepted Jan 25 Publish TBD',
  },
  { submission: { status: 'published' }, reads: 'Submitted Accepted Publish TBD' },
  {
    submission: { status: 'published', expectedPublicationDate: on(1, 30) },
    reads: 'Submitted Accepted Publish Jan 30',
  },
])('$reads', ({ submission, reads }) => {
  const { container } = render(
    <DarkTheme>
      <SubmissionTimeline submission={createSubmission(submission)} />
    </DarkTheme>,
  );
  const texts = [...container.querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent);
  expect(texts.filter(Boolean).join(' ')).toBe(reads);
});
