import { screen } from '@testing-library/react';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { OtherApplications } from './OtherApplications';

test('what our team decided about another application is no step of the client', async () => {
  const post = { slug: 'abc', jobType: 'lookbook', status: 'open', posterProfile: ana } as JobPost;
  const applicantProfile: Profile = { ...ana, id: 8, slug: 'ben' };
  const step = { isApplicant: true, note: null, dateCreated: 1, editor: applicantProfile };
  const other = {
    id: 8,
    status: 'proposed_by_applicant',
    moderationStatus: 'approved',
    initialMessage: 'Linen and wind.',
    dateFirstProposed: 1,
    dateApplicantLastActivity: 1,
    changeLogs: [
      { ...step, updatedValues: { status: { oldValue: 'draft', newValue: 'proposed_by_applicant' } } },
      {
        ...step,
        isApplicant: false,
        dateCreated: 2,
        updatedValues: { moderationStatus: { oldValue: 'under_review', newValue: 'approved' } },
      },
    ],
  };
  const apiClient = new PretendApi().on('GET /v2/profiles/ana/contracts/ben', {
    jobContractAndPost: [{ contract: other, post }],
  });
  const contract = { id: 7, applicantProfile } as unknown as JobContract;
  renderInApp(<OtherApplications contract={contract} jobPost={post} />, {
    apiClient,
    session: createSession(),
  });
  await screen.findByText(/ · Proposal received · Linen and wind\.$/);
});
