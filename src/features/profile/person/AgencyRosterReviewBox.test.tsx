import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { AgencyRosterReviewBox } from './AgencyRosterReviewBox';

const agency = (id: number, slug: string, fullName: string) => ({
  id,
  title: '',
  managedProfile: {
    ...ana,
    id,
    slug,
    fullName,
    profileType: 'organization' as const,
    organizationAccountType: 'agency' as const,
  },
});
const viewerSession = {
  ...createSession({ id: 50, slug: 'booker' }),
  detail: { managedReps: [agency(1, 'moss', 'Moss'), agency(2, 'vela', 'Vela')] },
};

/** The second agency has the given status; the first, unless said otherwise, has never heard of her. */
function setUp(reviewStatus: string, first = {}) {
  const api = new PretendApi()
    .on('GET /v2/agency/moss/profiles/ana', first)
    .on('GET /v2/agency/vela/profiles/ana', { agencyProfile: [{ agencyId: 2, reviewStatus }] });
  const onRefresh = vi.fn(() => Promise.resolve());
  renderInApp(<AgencyRosterReviewBox onRefresh={onRefresh} profile={ana} viewerSession={viewerSession} />, {
    session: viewerSession,
    apiClient: api,
  });
  return { api, onRefresh };
}

test('the agency that has not answered yet does so; a failure can be tried again', async () => {
  const answered = { agencyProfile: [{ agencyId: 1, reviewStatus: 'verified' }] };
  const { api, onRefresh } = setUp('unverified', answered);
  await screen.findByText('Ana claims to be represented by Vela');
  api.on('POST /v2/agency/vela/profiles/verify/ana', new Error('No network'));
  fireEvent.click(screen.getByText('Confirm Representation'));
  await screen.findByText('No network');
  expect(onRefresh).not.toHaveBeenCalled();

  api.on('POST /v2/agency/vela/profiles/verify/ana', {});
  fireEvent.click(screen.getByText('Confirm Representation'));
  await screen.findByText('Ana added to your roster');
  expect(onRefresh).toHaveBeenCalledOnce();
});

test('an answered claim asks no more', async () => {
  const { api } = setUp('rejected');
  await waitFor(() => expect(api.requests).toHaveLength(2));
  expect(screen.queryByText(/represented by/)).toBeNull();
});
