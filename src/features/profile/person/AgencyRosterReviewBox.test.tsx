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

function setUp(reviewStatus: string) {
  const api = new PretendApi()
    .on('GET /v2/agency/moss/profiles/ana', {})
    .on('GET /v2/agency/vela/profiles/ana', { agencyProfile: [{ agencyId: 2, reviewStatus }] });
  const onRefresh = vi.fn(() => Promise.resolve());
  renderInApp(<AgencyRosterReviewBox onRefresh={onRefresh} profile={ana} viewerSession={viewerSession} />, {
    session: viewerSession,
    apiClient: api,
  });
  return { api, onRefresh };
}

test('the agency that was named answers; a failure can be tried again', async () => {
  const { api, onRefresh } = setUp('unverified');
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
