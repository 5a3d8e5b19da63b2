import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileStatBar } from './ProfileStatBar';

const replaceParams = vi.fn();
const navigateToPath = vi.fn();
vi.mock('@/navigation/paths/navigateToPath', () => ({
  navigateToPath: (path: string) => navigateToPath(path),
}));

const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Okoye', detail: {} };
const summary = { followerCount: 3, connectionCount: 1, collabCount: 4, loveCount: 5 };

interface Shown {
  readonly profile?: Profile;
  readonly session?: Session;
  readonly modal?: string;
  readonly apiClient?: PretendApi;
}

function setUp({ profile = ben, session = createSession(), modal, apiClient = new PretendApi() }: Shown) {
  vi.clearAllMocks();
  renderInApp(
    <ProfileStatBar detail={profile.detail} isOwner={false} profile={profile} summary={summary} />,
    { session, apiClient, route: { name: 'profile', params: { modal } }, router: { replaceParams } },
  );
}

test.each([
  { name: 'a member', profile: ben, counts: ['1 Connection'] },
  {
    name: 'an unclaimed member',
    profile: { ...ben, securityLevel: 0 },
    counts: ['3 Followers', '5 Loves', '4 Collabs'],
  },
  { name: 'a profile still loading', profile: { ...ben, detail: undefined }, counts: [] },
  { name: 'a blocked member', profile: { ...ben, blockStatus: 'blockedByOther' as const }, counts: [] },
])('$name shows $counts', async ({ profile, counts }) => {
  setUp({ profile });
  await waitFor(() => {
    expect(screen.queryAllByRole('button').map((stat) => stat.getAttribute('aria-label'))).toEqual(counts);
  });
});

test('a visitor logs in to see people', () => {
  setUp({ session: {} });
  fireEvent.click(screen.getByLabelText('1 Connection'));
  expect(navigateToPath).toHaveBeenCalledWith('/start?source=profileStatBar&target=%2Fben');
  expect(replaceParams).not.toHaveBeenCalled();
});

test('the address opens a list', async () => {
  const cy = { ...ana, id: 9, slug: 'cy', fullName: 'Cy Moss' };
  const apiClient = new PretendApi().on('GET /v2/profiles/ben/lovers', { profile: [ana, cy] });
  setUp({ modal: 'lovers', apiClient });
  await screen.findByText('Ana Prado');
  // Ana is the viewer: nobody follows themselves.
  expect(
    screen.getAllByLabelText(/^(Follow|Pending): /).map((button) => button.getAttribute('aria-label')),
  ).toEqual(['Follow: Cy Moss']);
  fireEvent.click(screen.getByText('Done'));
  await waitFor(() => expect(replaceParams).toHaveBeenCalledWith({ modal: null }));
});

test('collaborators stay among those who may see the profile', async () => {
  const apiClient = new PretendApi().on('POST /v2/follow-profiles', {});
  setUp({ modal: 'collabs', profile: { ...ben, privacyLevel: 'connections_only' }, apiClient });
  await screen.findByText('In-network only');
  fireEvent.click(screen.getByText('Connect'));
  await waitFor(() => expect(replaceParams).toHaveBeenCalledWith({ modal: null }));
  expect(apiClient.received('POST /v2/follow-profiles')).toEqual([{ profileIds: [8] }]);
});
