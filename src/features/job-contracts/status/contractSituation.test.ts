import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';

import { getContractSituation, getNoteOfOtherSide } from './contractSituation';

const step = (field: string, newValue: string, note: string, isApplicant = false) => ({
  isApplicant,
  note,
  updatedValues: { [field]: { oldValue: null, newValue } },
});
const changeLogs = [
  step('status', 'proposed_by_applicant', 'I could come by train.', true),
  step('status', 'offered_by_client', 'Do you like soup?'),
  step('moderationStatus', 'rejected', 'You asked for a deposit.'),
];

test.each([
  { side: 'applicant', moderationStatus: 'approved', reads: 'Do you like soup?' },
  { side: 'applicant', moderationStatus: 'rejected', reads: 'You asked for a deposit.' },
  { side: 'client', moderationStatus: 'rejected', reads: null },
])('the $side of an offer whose application is $moderationStatus reads: $reads', (row) => {
  const { moderationStatus } = row;
  const contract = {
    status: 'offered_by_client',
    moderationStatus,
    applicantProfile: {},
    changeLogs,
  } as unknown as JobContract;
  const jobPost = { status: 'open', posterProfile: {} } as JobPost;
  const situation = getContractSituation(jobPost, contract, [], row.side === 'client');
  expect(getNoteOfOtherSide(situation)).toBe(row.reads);
});
