import { fireEvent, screen, waitFor } from '@testing-library/react';

import { DiscoverNearbyMembersSection } from '@/features/discover/sections/DiscoverNearbyMembersSection';
import { useNearbyMembers } from '@/features/discover/useNearbyMembers';

import { ana, createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createWork } from '../../../../test/works';
import { FollowNearbySection } from './FollowNearbySections';

const SEARCH = 'GET /v2/discover/top-profiles';
const freya = { ...ana, id: 8, slug: 'freya', fullName: 'Freya Holm', defaultSpecialtyName: 'Retoucher' };

const section = { icon: null, title: 'Near Lisbon', paddingLeft: 15, viewerCity: null, viewerSlug: 'ana' };

test.each([
  { who: 'somebody with a photo', profile: freya, works: [createWork()], isShown: true },
  { who: 'nobody who has one', profile: freya, works: [], isShown: false },
  { who: 'nobody but the viewer', profile: ana, works: [createWork()], isShown: false },
  { who: 'nobody but their magazine', profile: vela, works: [createWork()], isShown: false },
])('a failed strip is asked for again; its heading stays over $who: $isShown', async (found) => {
  const { profile, works, isShown } = found;
  const apiClient = new PretendApi().on(SEARCH, new Error('offline'));
  const session = { ...createSession(), detail: { managedReps: [{ managedProfile: vela }] as never } };
  renderInApp(<FollowNearbySection {...section} excludeSensitiveContent />, { apiClient, session });
  const retry = await screen.findByText('Retry');
  expect(screen.getByText('Near Lisbon')).toBeTruthy();

  apiClient.on(SEARCH, { profileWithWork: [{ profile, works }] }, { total: 1 });
  fireEvent.click(retry);
  await waitFor(() => expect(screen.queryByText('Retry')).toBeNull());
  expect(screen.queryByText('Near Lisbon') !== null).toBe(isShown);
  expect(screen.queryByText('Retoucher') !== null).toBe(isShown); // what they do, before one follows them
});

function Suggestions() {
  useNearbyMembers(null);
  return null;
}

test.each([
  { where: 'at the signup', view: <FollowNearbySection {...section} excludeSensitiveContent /> },
  { where: 'in the network', view: <DiscoverNearbyMembersSection paddingLeft={15} refreshKey={null} /> },
  { where: 'among suggestions', view: <Suggestions /> },
])('people nearby come without photos that the app may not show: $where', async ({ view }) => {
  const apiClient = new PretendApi().on(SEARCH, { profileWithWork: [] }, { total: 0 });
  renderInApp(view, { apiClient });
  await waitFor(() => expect(apiClient.asked(SEARCH)).toMatchObject([{ excludeSensitiveContent: 'true' }]));
});
