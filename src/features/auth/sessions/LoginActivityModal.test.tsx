import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';

import { NotificationProvider } from '@/member/news/NotificationProvider';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { LoginActivityModal } from './LoginActivityModal';
import type { LoginSession } from './loginSessionApi';

const SESSIONS = 'GET /v2/profiles/ana/login-sessions';

const createLogin = (id: number): LoginSession => ({
  id,
  isCurrent: id === 1,
  dateLastActive: Date.now(),
  dateInvalidated: null,
  userAgent: {
    userAgent: '',
    appPlatform: 'web',
    loginMethod: 'email',
    city: { displayName: `City ${id}` },
    ip: '203.0.113.7',
    fingerprint: 'f',
  },
});
const createPage = (from: number, to: number) => ({
  loginSession: Array.from({ length: to - from + 1 }, (_, index) => createLogin(from + index)),
});

async function logOut(button: HTMLElement) {
  fireEvent.click(button);
  const question = (await screen.findByText('Are you sure?')).closest('[role=dialog]') as HTMLElement;
  await act(async () => void fireEvent.click(within(question).getByRole('button', { name: 'Log Out' })));
}

test('our team ends a member’s login, not its own', async () => {
  const end = 'POST /v2/profiles/ana/invalidate-login-sessions/1';
  const apiClient = new PretendApi().on(SESSIONS, createPage(1, 1)).on(end, {});
  renderInApp(
    <NotificationProvider>
      <LoginActivityModal onClose={vi.fn()} refreshSession={vi.fn()} session={createSession()} />
    </NotificationProvider>,
    { apiClient, session: createSession({ id: 1, slug: 'ilva', securityLevel: 50 }) },
  );
  await logOut(await screen.findByRole('button', { name: /^Log Out: / }));
  await screen.findByText('Logged out');
  expect(apiClient.received(end)).toHaveLength(1);
  expect(apiClient.received('POST /v2/logout')).toEqual([]);
});

test('a member goes through the pages and logs out a lost phone, at the second try', async () => {
  const apiClient = new PretendApi()
    .on(SESSIONS, createPage(1, 10))
    .on('POST /v2/profiles/ana/invalidate-login-sessions/11', new Error('offline'));
  const session = createSession();
  renderInApp(
    <NotificationProvider>
      <LoginActivityModal onClose={vi.fn()} refreshSession={vi.fn()} session={session} />
    </NotificationProvider>,
    { apiClient },
  );
  await screen.findByText('City 10');

  apiClient.on(SESSIONS, createPage(10, 11)); // somebody logged in meanwhile, and all moved on by one
  fireEvent.click(screen.getByRole('button', { name: 'More' }));
  await screen.findByText('City 11');
  expect(screen.getAllByText('City 10')).toHaveLength(1);
  expect(screen.queryByRole('button', { name: 'More' })).toBeNull();

  const logOutLast = () => logOut(screen.getAllByRole('button', { name: /^Log Out: / }).at(-1)!);
  await logOutLast();
  fireEvent.click(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('City 11');

  apiClient.on('POST /v2/profiles/ana/invalidate-login-sessions/11', {});
  await logOutLast();
  await waitFor(() => expect(screen.getByText('Logged out')).toBeTruthy());
});

test('a device that has not told of itself yet can be logged out, too', async () => {
  const apiClient = new PretendApi().on(SESSIONS, { loginSession: [{ ...createLogin(2), userAgent: null }] });
  const session = createSession();
  renderInApp(
    <NotificationProvider>
      <LoginActivityModal onClose={vi.fn()} refreshSession={vi.fn()} session={session} />
    </NotificationProvider>,
    { apiClient },
  );
  await screen.findByRole('button', { name: /^Log Out: Unknown/i });
});
