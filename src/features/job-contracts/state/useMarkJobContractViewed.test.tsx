import { waitFor } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import type { JobContract } from '@/domain/jobs/jobContract';
import { NotificationContext } from '@/member/news/NotificationProvider';

import { createJobPost } from '../../../../test/jobPosts';
import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { useMarkJobContractViewed } from './useMarkJobContractViewed';

const contract = {
  id: 7,
  version: 3,
  status: 'proposed_by_applicant',
  applicantProfile: { ...ana, id: 8, slug: 'ben' },
  dateApplicantLastActivity: 5,
  dateClientLastViewed: null,
} as unknown as JobContract;

function Page() {
  useMarkJobContractViewed(createJobPost({ status: 'open' }), contract);
  return null;
}

test.each([
  { newsOf: [7], isChecked: true },
  { newsOf: [9], isChecked: false },
  { newsOf: [7, 9], isChecked: false }, // the other news would count as seen, too
])('with news of contracts $newsOf, opening contract 7 checks them: $isChecked', async (news) => {
  const api = new PretendApi()
    .on('POST /v2/job-contracts/7/mark-viewed-by-client', {})
    .on('GET /v2/profiles/ana/notifications', {
      notification: [...news.newsOf, 4].map((id, index) => ({
        id: index + 1,
        contentId: id,
        contentData: { id, jobPost: {} },
        dateCreated: id === 4 ? 100 : 300, // the last one was seen before
      })),
    });
  const store = createStore({ ...getEmptyStoreState(), jobContractsById: { 7: contract } });
  const [recordActivityCheck, refreshCounts] = [vi.fn(async () => {}), vi.fn(async () => {})];
  const counts = {
    infoBySlug: { ana: { unseenNotificationCount: 1, dateCheckedActivity: 200 } },
    recordActivityCheck,
    refreshCounts,
  };
  const page = renderInApp(
    <NotificationContext value={counts as never}>
      <Page />
    </NotificationContext>,
    { apiClient: api, store },
  );

  await waitFor(() => expect(refreshCounts).toHaveBeenCalled());
  expect(recordActivityCheck.mock.calls).toEqual(news.isChecked ? [['ana']] : []);
  const getDateViewed = () => store.getState().jobContractsById?.[7]?.dateClientLastViewed;
  expect(getDateViewed()).toBeNull(); // what is new is still marked
  page.unmount();
  expect(getDateViewed()).toBeGreaterThan(0);
});
