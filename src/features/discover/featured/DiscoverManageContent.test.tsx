import { act, fireEvent, screen } from '@testing-library/react';

import { noteChange } from '@/core/requests/changes';
import type { Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { DiscoverManageContent } from './DiscoverManageContent';

const summary = { connectionCount: 1, followerCount: 1200, collabCount: 3, loveCount: 0 };
const vela: Profile = {
  ...ana,
  id: 20,
  slug: 'vela',
  fullName: 'Vela',
  profileType: 'organization',
  organizationAccountType: 'publisher',
};
const iris: Profile = { ...ana, id: 11, slug: 'iris', fullName: 'Iris Lund' };
const member = createSession({ summary });
const rep: Session = {
  ...member,
  detail: { managedReps: [{ id: 1, managedProfile: vela }] },
} as unknown as Session;

async function renderManage(viewerSession: Session, profileSlug: string | null) {
  const account = profileSlug === 'ana' ? viewerSession : { ...member, profile: { ...vela, summary } };
  const api = new PretendApi()
    .on(`GET /v2/profiles/${profileSlug}/account`, { session: [account] })
    .on('GET /v2/app-session', { session: [viewerSession] })
    .on('GET /v2/profiles/ana/connection-requests-by-reputation-with-work', { connectionRequest: [] })
    .on('GET /v2/profiles/ana/connection-request-count', { count: [{ count: 0 }] })
    .on('GET /v2/profiles/ana/connected-profiles-with-work', { connectedProfile: [] })
    .on('GET /v2/profiles/ana/connected-profiles', { connectedProfile: [{ profile: iris }] })
    .on('GET /v2/profiles/vela/followers-with-work', { profileWithWork: [] })
    .on(`GET /v2/profiles/${profileSlug}/collaborator-profiles-with-work`, { profileWithWork: [] });
  const navigate = vi.fn();
  renderInApp(
    <DiscoverManageContent
      onRefresh={vi.fn()}
      paddingLeft={10}
      profileSlug={profileSlug}
      refreshKey="1"
      viewerSession={viewerSession}
    />,
    { apiClient: api, session: viewerSession, router: { navigate } },
  );
  await act(async () => {});
  return { api, navigate };
}

const getHeadings = () => screen.queryAllByRole('heading').map(({ textContent }) => textContent);

test.each<{ who: string; session: Session; slug: string; shows: string[]; canSwitch: boolean }>([
  {
    who: 'a creative',
    session: member,
    slug: 'ana',
    shows: ['1 Connections', '3 Collabs'],
    canSwitch: false,
  },
  { who: 'a rep', session: rep, slug: 'ana', shows: ['1 Connections', '3 Collabs'], canSwitch: true },
  { who: 'a magazine', session: rep, slug: 'vela', shows: ['1.2k Followers', '3 Collabs'], canSwitch: true },
])('the network of $who: $shows', async ({ session, slug, shows, canSwitch }) => {
  await renderManage(session, slug);
  expect(getHeadings()).toEqual(shows);
  const name = slug === 'ana' ? 'Ana Prado' : 'Vela';
  expect(screen.queryByRole('button', { name }) !== null).toBe(canSwitch);
});

test('all of a group opens in a list', async () => {
  await renderManage(member, 'ana');
  await act(async () => void fireEvent.click(screen.getAllByText('View all')[0]!));
  expect(await screen.findByText('Iris Lund')).toBeTruthy();
  expect(screen.getByText('1 Connection')).toBeTruthy();
});

test.each([`follow/${iris.id}`, 'block/iris'])('the connections are counted anew after %s', async (thing) => {
  const { api } = await renderManage(member, 'ana');
  const account = createSession({ summary: { ...summary, connectionCount: 2 } });
  api.on('GET /v2/profiles/ana/account', { session: [account] });
  noteChange(thing);
  expect(await screen.findByText('2 Connections')).toBeTruthy();
});

test('nobody looks into the network of a stranger', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  await renderManage(member, 'vela');
  expect(screen.getByText(/You do not have permission to view these settings/)).toBeTruthy();
  expect(getHeadings()).toEqual(['Something went wrong']);
});

test('a visitor is invited to join', async () => {
  const { api, navigate } = await renderManage({}, null);
  fireEvent.click(screen.getByLabelText('Join the Community'));
  expect(navigate).toHaveBeenCalledExactlyOnceWith({
    routeName: 'start',
    params: { source: 'discoverPage' },
  });
  expect(api.requests.filter(({ name }) => name.includes('/profiles/'))).toEqual([]);
});
