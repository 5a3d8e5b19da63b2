import { screen } from '@testing-library/react';

import type { JobContract } from '@/domain/jobs/jobContract';

import { createJobPost } from '../../../../test/jobPosts';
import { ana } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { ApplicantCard } from './ApplicantCard';

test.each([
  { jobType: 'editorial', isUnpaid: true },
  { jobType: 'scouting', isUnpaid: false }, // nobody was asked for a price
] as const)('who names no sum for a paid $jobType job works unpaid: $isUnpaid', ({ jobType, isUnpaid }) => {
  const payment = { rateType: 'negotiable', currencyMajorPart: null, currencyMinorPart: null } as const;
  const post = createJobPost({ jobType, ...payment });
  const contract = { ...post, status: 'proposed_by_applicant', applicantProfile: ana, changeLogs: [] };
  renderInApp(<ApplicantCard contract={contract as unknown as JobContract} post={post} unseen={false} />);
  expect(screen.queryByText('Unpaid') !== null).toBe(isUnpaid);
});
