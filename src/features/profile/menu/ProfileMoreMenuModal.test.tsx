import { fireEvent, screen, waitFor } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileMoreMenuModal } from './ProfileMoreMenuModal';

const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Okoye', detail: {} };
const pending = { ...ben, securityLevel: 10 };
const publisher: Profile = { ...ben, profileType: 'organization', organizationAccountType: 'publisher' };
const staff = (securityLevel: number) => createSession({ securityLevel });
const MEMBER_ITEMS = ['Share', 'Report', 'Block Profile'];
const REVIEW_ITEMS = ['Profile Review', 'Approve', 'Reject...'];
const READ = 'GET /v2/admin/profiles/ben';
const STAFF_ITEMS = ['Admin Info', 'Admin Settings', 'View Notifications', 'View Messages'];

function setUp(session: Session, profile: Profile, apiClient = new PretendApi()) {
  const actions = { onRefresh: vi.fn(), onClose: vi.fn() };
  apiClient.on('GET /v2/profiles/ben', { profile: [profile] });
  renderInApp(
    <ProfileMoreMenuModal
      detail={profile.detail ?? null}
      onReport={() => {}}
      onShare={() => {}}
      onUpdateBlocking={() => {}}
      profile={profile}
      session={session}
      {...actions}
    />,
    { session, apiClient },
  );
  return actions;
}

test.each([
  { name: 'a visitor', session: {}, profile: ben, items: ['Share', 'Report'] },
  { name: 'a member', session: createSession(), profile: ben, items: MEMBER_ITEMS },
  {
    name: 'who blocked the profile',
    session: createSession(),
    profile: { ...ben, blockStatus: 'blockedByViewer' as const },
    items: ['Report', 'Unblock Profile'],
  },
  {
    name: 'who is blocked by it',
    session: createSession(),
    profile: { ...ben, blockStatus: 'blockedByOther' as const },
    items: ['Report', 'Block Profile'],
  },
  {
    name: 'staff at a magazine',
    session: staff(35),
    profile: publisher,
    items: [...MEMBER_ITEMS, ...STAFF_ITEMS, 'Publisher Dashboard'],
  },
  {
    name: 'a moderator at a new member',
    session: staff(40),
    profile: pending,
    items: [...MEMBER_ITEMS, ...STAFF_ITEMS, 'View Submissions', 'Mute Profile', ...REVIEW_ITEMS],
  },
])('$name finds $items', async ({ session, profile, items }) => {
  setUp(session, profile);
  await screen.findByText('Cancel');
  await waitFor(() => {
    const rows = [...screen.queryAllByRole('button'), ...screen.queryAllByRole('link')];
    const found = rows.map((row) => row.textContent).filter((text) => text && text !== 'Cancel');
    expect(new Set(found)).toEqual(new Set(items));
  });
});

test('a moderator mutes somebody out of a conversation, which knows no details', async () => {
  const MUTE = 'POST /v2/admin/profiles/ben/settings';
  const api = new PretendApi().on(MUTE, {});
  setUp(staff(40), ben, api);
  fireEvent.click(await screen.findByText('Mute Profile'));
  await waitFor(() => expect(api.received(MUTE)).toEqual([{ muted: true }]));
});

test('staff reject a profile without a word to its owner', async () => {
  const api = new PretendApi().on(READ, { profile: [pending] }).on('POST /v2/admin/profiles/ben/reject', {});
  const { onRefresh, onClose } = setUp(staff(35), pending, api);
  fireEvent.click(await screen.findByText('Reject...'));
  fireEvent.click(await screen.findByText('Send an email to the member'));
  fireEvent.click(screen.getByText('Reject silently'));

  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(onRefresh).toHaveBeenCalled();
  const reason = expect.stringContaining('https://help.pelgra.com/article/');
  expect(api.received('POST /v2/admin/profiles/ben/reject')).toEqual([{ reason, sendEmail: false }]);
});

test('staff don’t reject whom a colleague has approved in the meantime', async () => {
  const REJECT = 'POST /v2/admin/profiles/ben/reject';
  const api = new PretendApi().on(READ, { profile: [{ ...pending, securityLevel: 30 }] }).on(REJECT, {});
  const { onRefresh } = setUp(staff(35), pending, api);
  fireEvent.click(await screen.findByText('Reject...'));
  fireEvent.click(await screen.findByText('Reject'));
  await screen.findByText(/A colleague has decided/);
  expect(api.received(REJECT)).toEqual([]);
  expect(onRefresh).toHaveBeenCalled();
});

test('a refused approval leaves the profile as it was', async () => {
  const api = new PretendApi()
    .on(READ, { profile: [pending] })
    .on('POST /v2/admin/profiles/ben/approve', new Error('No'));
  const { onRefresh } = setUp(staff(35), pending, api);
  fireEvent.click(await screen.findByText('Approve'));
  await screen.findByText('OK');
  expect(onRefresh).not.toHaveBeenCalled();
});
