import type { LoginSession } from '@/features/auth/sessions/loginSessionApi';

import { createService, type Service } from '../createService';
import { openBrowser, openBrowserAs } from '../server/testBrowser';

const MEMBER = 'mirelapetrosian';
const LOGINS = `/v2/profiles/${MEMBER}/login-sessions`;

let service: Service;
beforeEach(async () => {
  service = await createService({ member: null });
});
afterEach(() => service.close());

/** Where the member is logged in, as one of their devices reads it. */
async function readDevices(browser: ReturnType<typeof openBrowser>) {
  const logins = await browser.read<LoginSession>(`${LOGINS}?limit=100`);
  return logins.filter(({ dateInvalidated }) => dateInvalidated === null);
}

test('who is logged out from another device is logged in on all others still', async () => {
  const [own, lost, tablet] = [
    await openBrowserAs(service.url, MEMBER),
    await openBrowserAs(service.url, MEMBER),
    await openBrowserAs(service.url, MEMBER),
  ];
  const [lostLogin] = (await readDevices(lost)).filter(({ isCurrent }) => isCurrent);
  const devices = await readDevices(own);
  expect(devices).toHaveLength(3);
  expect(devices.find(({ isCurrent }) => isCurrent)!.id).not.toBe(lostLogin!.id);

  const end = `/v2/profiles/${MEMBER}/invalidate-login-sessions/${lostLogin!.id}`;
  expect((await (await openBrowserAs(service.url, 'odetteverhaeghen')).post(end)).status).toBe(
    'unauthorized',
  );
  await own.post(end);
  expect((await lost.get(LOGINS)).status).toBe('unauthenticated');
  expect(await lost.read('/v2/app-session')).toEqual([{}]);
  expect(await readDevices(tablet)).toHaveLength(2);

  await tablet.post('/v2/logout');
  await lost.logIn(MEMBER);
  expect(await readDevices(own)).toHaveLength(2);
});

test.each(['ilvatarrantine', MEMBER])('whom %s logs out of all devices is logged in on none', async (who) => {
  service.logIn(MEMBER); // also where nobody ever logged in
  const [phone, computer] = [await openBrowserAs(service.url, MEMBER), openBrowser(service.url)];
  expect(await computer.read('/v2/app-session')).toMatchObject([{ profile: { slug: MEMBER } }]);
  const acting = await openBrowserAs(service.url, who);
  await acting.post(`/v2/profiles/${MEMBER}/invalidate-login-sessions`);
  for (const browser of [phone, computer, openBrowser(service.url)])
    expect(await browser.read('/v2/app-session')).toEqual([{}]);
  const [session] = await acting.read<object>('/v2/app-session');
  expect('profile' in session!).toBe(who !== MEMBER);
});

test('who logs in is remembered by the way they came, whatever else is connected', async () => {
  const browser = openBrowser(service.url);
  const email = 'odetteverhaeghen@example.com';
  const readMethod = () => browser.read('/v2/profiles/odetteverhaeghen/last-login-method');
  await browser.post('/v2/email-login', { email, password: 'pelgra' });
  await browser.post('/v2/profiles/odetteverhaeghen/link-google', { authCode: `code:${email}` });
  expect(await readMethod()).toEqual([{ loginMethod: 'email' }]);
  await browser.post('/v2/logout');
  await browser.post('/v2/google-signup', { authCode: `code:${email}`, intent: 'login' });
  expect(await readMethod()).toEqual([{ loginMethod: 'google' }]);
});
