import { act, fireEvent, screen } from '@testing-library/react';

import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';
import { getCategoryBySlugs } from '@/domain/calls/callRules';

import { createCall, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { CallForWorkSponsoredListingsModal } from './CallForWorkSponsoredListingsModal';
import type { CallForWorkSponsoredListing } from './sponsoredListingApi';

const LIST = 'GET /v2/admin/calls-for-work/1/sponsored';

const inForce: CallForWorkSponsoredListing = {
  id: 3,
  startDate: Date.UTC(2026, 2, 2, 14),
  endDate: Date.UTC(2026, 2, 9, 14),
  enabled: true,
  active: true,
  note: null,
  createdBy: { fullName: 'Ida Moe' },
  dateCreated: 0,
  updatedBy: null,
  dateUpdated: null,
};
const planned: CallForWorkSponsoredListing = { ...inForce, id: 4, active: false };

test.each([
  { left: 'one in force', listings: [inForce, planned], sponsored: true },
  { left: 'nothing', listings: [planned], sponsored: false },
])('a plan is deleted, $left is left: sponsored is $sponsored', async ({ listings, sponsored }) => {
  const call = createCall({ sponsored: true });
  const store = createStore(getEmptyStoreState());
  const apiClient = new PretendApi()
    .on(LIST, { callForWorkSponsoredListing: listings })
    .on('DELETE /v2/admin/calls-for-work/sponsored/4', {});
  renderInApp(
    <CallForWorkSponsoredListingsModal callForWork={call} onClose={() => {}} onRefresh={() => {}} />,
    {
      apiClient,
      store,
    },
  );

  const buttons = await screen.findAllByRole('button', { name: 'Delete' });
  fireEvent.click(buttons.at(-1)!);
  await screen.findByText('Are you sure you want to delete this listing?');
  await act(async () => void fireEvent.click(screen.getAllByRole('button', { name: 'Delete' }).at(-1)!));
  const { submissionCategoriesBySlugs } = store.getState();
  expect(getCategoryBySlugs(submissionCategoriesBySlugs, vela.slug, call.slug)?.sponsored).toBe(sponsored);
});
