import { act, screen } from '@testing-library/react';

import { passesInAppNotificationFilters } from '@/core/push/inAppNotifications';
import { parsePusherNotification } from '@/core/push/realtime';
import { reportOpening } from '@/core/push/reconnect';
import type { JobContract } from '@/domain/jobs/jobContract';
import { NotificationContext } from '@/member/news/NotificationProvider';

import { createJobPost } from '../../../../test/jobPosts';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { JobContractLoader } from './JobContractLoader';

const hasRoom = vi.hoisted(() => vi.fn<() => boolean>());
vi.mock('@/features/jobs/client/shouldShowJobListSidebar', () => ({ shouldShowJobListSidebar: hasRoom }));

const application = {
  id: 7,
  jobPostId: 3,
  version: 1,
  status: 'proposed_by_applicant',
  clientStatus: 'undecided',
  moderationStatus: 'approved',
  initialMessage: 'I know every roof.',
  attachments: [],
  applicantProfile: { ...ana, id: 8, slug: 'ben', fullName: 'Ben Ode' },
  dateApplicantLastMessaged: null,
  dateClientLastViewed: 1,
  changeLogs: [],
} as unknown as JobContract;

const createApi = () =>
  new PretendApi()
    .on('GET /v2/job-posts/roof', { jobPost: [createJobPost({ status: 'open', openDate: 1 })] })
    .on('GET /v2/job-posts/roof/change-log', { jobPostChangeLog: [] });

test('where there is room, the client finds everyone who applied beside the page', async () => {
  hasRoom.mockReturnValue(true);
  const apiClient = createApi()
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

test.each([
  {
    when: 'while its conversation is looked for',
    hear: () =>
      passesInAppNotificationFilters(
        parsePusherNotification({ data: { path: '/ana/messages?conversationId=5' } })!,
      ),
  },
  { when: 'before the app listens for news', hear: () => reportOpening(false) },
])('the open application tells of a message that came $when', async ({ hear }) => {
  hasRoom.mockReturnValue(false);
  const CONTRACT = 'GET /v2/job-contracts/7';
  const apiClient = createApi()
    .on(CONTRACT, { jobContract: [application] })
    .on('POST /v2/job-contracts/7/mark-viewed-by-client', {})
    .on('POST /v2/profiles/ana/conversations/by-slug/ben', createDelayedAnswer().answer);
  renderInApp(
    <NotificationContext value={{ infoBySlug: {} } as never}>
      <JobContractLoader contractId={7} jobPostSlug="roof" />
    </NotificationContext>,
    { apiClient, route: { name: 'job-contract-detail' }, router: {} },
  );
  await screen.findByText('I know every roof.');
  apiClient.on(CONTRACT, { jobContract: [{ ...application, dateApplicantLastMessaged: Date.now() }] });
  act(() => {
    hear();
  });
  await screen.findByText('New messages');
});
