import type { JobContract, JobContractChangeLog } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';

import { getActivityItemText } from './getActivityItemText';

const contract = {
  status: 'proposed_by_applicant',
  moderationStatus: 'approved',
  dateFirstProposed: 5,
  initialMessage: 'I get up at five.',
  dateClientLastMessaged: null,
  dateApplicantLastViewed: 9,
} as JobContract;
const post = { status: 'open', jobType: 'editorial' } as JobPost;
const createEntry = (newStatus: string | null, entry: Partial<JobContractChangeLog> = {}) =>
  ({
    dateCreated: 7,
    isApplicant: true,
    note: null,
    updatedValues: newStatus ? { status: { oldValue: null, newValue: newStatus } } : {},
    ...entry,
  }) as JobContractChangeLog;

test.each<{
  entry: JobContractChangeLog | null;
  contract?: Partial<JobContract>;
  post?: Partial<JobPost>;
  text: string | null;
}>([
  { entry: null, text: null },
  { entry: null, contract: { status: 'draft' }, text: 'Unfinished' },
  {
    entry: createEntry('proposed_by_applicant', { dateCreated: 5 }),
    text: 'You: Sent proposal · I get up at five.',
  },
  {
    entry: createEntry('offered_by_client', { isApplicant: false, note: 'With a sofa.' }),
    text: 'Offered job · With a sofa.',
  },
  {
    entry: createEntry('offered_by_client', { isApplicant: false }),
    post: { status: 'filled' },
    text: 'Post closed',
  },
  { entry: createEntry('accepted_by_both'), post: { status: 'filled' }, text: 'You: Accepted job' },
  { entry: createEntry(null), contract: { dateClientLastMessaged: 10 }, text: 'New messages' },
  { entry: createEntry(null, { note: 'New dates' }), text: 'You: New dates' },
  {
    entry: createEntry('accepted_by_both'),
    contract: { moderationStatus: 'rejected' },
    text: 'Application rejected',
  },
])('it reads "$text"', ({ entry, text, ...changes }) => {
  expect(getActivityItemText(entry, { ...contract, ...changes.contract }, { ...post, ...changes.post })).toBe(
    text,
  );
});
