import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { takesTouches } from '../../../../test/takesTouches';
import { AccountSettings } from './AccountSettings';

test.each([
  { row: 'Email', placeholder: 'Account Email', typed: 'ana@', path: 'default-email', sent: null },
  {
    row: 'Email',
    placeholder: 'Account Email',
    typed: ' ana@vela.example ',
    path: 'default-email',
    sent: { email: 'ana@vela.example' },
  },
  { row: 'Password', placeholder: 'Enter a new password', typed: '   ', path: 'password', sent: null },
  {
    row: 'Password',
    placeholder: 'Enter a new password',
    typed: 'grey harbour ',
    path: 'password',
    sent: { newPassword: 'grey harbour ' }, // letter by letter, as the login sends it
  },
])('$row "$typed" sends $sent', async ({ row, placeholder, typed, path, sent }) => {
  const request = `POST /v2/profiles/ana/${path}`;
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/search-duplicates', {})
    .on('GET /v2/profiles/ana/linked-accounts', { profile: [] })
    .on(request, {});
  const onRefresh = vi.fn();
  renderInApp(<AccountSettings onRefresh={onRefresh} session={createSession()} />, { apiClient });

  fireEvent.click(screen.getByText(row));
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value: typed } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  expect(apiClient.received(request)).toEqual(sent ? [sent] : []);
  expect(onRefresh).toHaveBeenCalledTimes(sent ? 1 : 0);
});

test.each([
  { who: 'the member', viewer: {}, offers: 1 },
  { who: 'staff', viewer: { id: 8, slug: 'noor', securityLevel: 35 }, offers: 0 },
])('$who finds $offers ways to delete the account', async ({ viewer, offers }) => {
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/search-duplicates', {})
    .on('GET /v2/profiles/ana/linked-accounts', { profile: [] });
  const view = <AccountSettings onRefresh={() => {}} session={createSession()} />;
  await act(async () => void renderInApp(view, { apiClient, session: createSession(viewer) }));
  expect(screen.queryAllByText('Delete Your Account')).toHaveLength(offers);
});

test.each([
  { where: 'here', answer: {} },
  {
    where: 'on another device',
    answer: new ApiError(new Response(), { status: 'unauthorized' }, { url: '' }),
  },
])('a business that was unlinked $where leaves the list, and the session too', async ({ answer }) => {
  const LINKED = 'GET /v2/profiles/ana/linked-accounts';
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/search-duplicates', {})
    .on(LINKED, { profile: [vela] })
    .on('POST /v2/profiles/vela/unlink-ownership', answer);
  const onRefresh = vi.fn();
  renderInApp(<AccountSettings onRefresh={onRefresh} session={createSession()} />, { apiClient });

  fireEvent.click(await screen.findByRole('button', { name: 'Unlink Vela' }));
  apiClient.on(LINKED, { profile: [] });
  fireEvent.click(await screen.findByRole('button', { name: 'Unlink' }));
  await waitFor(() => expect(onRefresh).toHaveBeenCalledOnce());
  await waitFor(() => expect(screen.queryByText(/Vela/)).toBeNull());
});

test('who has disconnected an app isn’t offered to do it again while their account is read', async () => {
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/ana/search-duplicates', {})
    .on('GET /v2/profiles/ana/linked-accounts', { profile: [] })
    .on('POST /v2/profiles/ana/unlink-facebook', {});
  const session = createSession();
  const account = { ...session.account, facebookAuthorized: true };
  const reading = createDelayedAnswer();
  const onRefresh = vi.fn(() => reading.answer().then(() => {}));
  renderInApp(<AccountSettings onRefresh={onRefresh} session={{ ...session, account }} />, { apiClient });
  const button = screen.getByRole('button', { name: 'Disconnect Facebook' });
  fireEvent.click(button);
  await waitFor(() => expect(onRefresh).toHaveBeenCalledOnce());
  await act(async () => {});
  expect(takesTouches(button)).toBe(false);
  await act(async () => reading.resolve({}));
  expect(takesTouches(button)).toBe(true);
});
