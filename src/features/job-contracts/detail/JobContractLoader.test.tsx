import { screen } from '@testing-library/react';

import type { JobContract } from '@/domain/jobs/jobContract';

import { createJobPost } from '../../../../test/jobPosts';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { JobContractLoader } from './JobContractLoader';

vi.mock('@/features/jobs/client/shouldShowJobListSidebar', () => ({ shouldShowJobListSidebar: () => true }));

test('where there is room, the client finds everyone who applied beside the page', async () => {
  const application = {
    id: 7,
    status: 'proposed_by_applicant',
    clientStatus: 'undecided',
    moderationStatus: 'approved',
    applicantProfile: { ...ana, id: 8, slug: 'ben', fullName: 'Ben Ode' },
    changeLogs: [],
  } as unknown as JobContract;
  const apiClient = new PretendApi()
    .on('GET /v2/job-posts/roof', { jobPost: [createJobPost({ status: 'open', openDate: 1 })] })
    .on('GET /v2/job-posts/roof/change-log', { jobPostChangeLog: [] })
    .on('GET /v2/job-posts/roof/client-contracts-count', { count: [{ total: 0 }] })
    .on('GET /v2/job-posts/roof/client-contracts', { jobContract: [application] });
  renderInApp(<JobContractLoader contractId={null} jobPostSlug="roof" />, {
    apiClient,
    session: createSession(),
    route: { name: 'job-contract-detail', params: { refreshKey: '1' } },
    router: {},
  });
  await screen.findByText('Ben Ode');
  screen.getByText('View Post');
});
