import type { Profile } from '@/domain/profile/profile';

import { createService, type Service } from './createService';
import { openBrowser, openBrowserAs } from './server/testBrowser';

let service: Service;

beforeEach(async () => {
  service = await createService({ member: 'mirelapetrosian' });
});
afterEach(() => service.close());

async function whoIs(browser: ReturnType<typeof openBrowser>) {
  const [session] = await browser.read<{ profile?: Profile }>('/v2/app-session');
  return session?.profile?.slug ?? 'a visitor';
}

test('each browser has a login of its own', async () => {
  const [one, other] = [openBrowser(service.url), openBrowser(service.url)];
  await one.logIn('odetteverhaeghen');
  expect([await whoIs(one), await whoIs(other)]).toEqual(['odetteverhaeghen', 'mirelapetrosian']);

  await one.post('/v2/logout');
  expect([await whoIs(one), await whoIs(other)]).toEqual(['a visitor', 'mirelapetrosian']);
  expect(await one.post('/v2/logout')).toMatchObject({ status: 'unauthenticated' });

  service.logIn('helenesanderviken');
  expect([await whoIs(one), await whoIs(other)]).toEqual(['helenesanderviken', 'helenesanderviken']);
});

test('failures say what went wrong in the envelope, with HTTP 200', async () => {
  const response = await fetch(`${service.url}/api/v2/profiles/nobody`, {
    headers: { origin: 'http://x.test:81' },
  });
  expect(response.status).toBe(200);
  expect(response.headers.get('access-control-allow-origin')).toBe('http://x.test:81');
  expect(await response.json()).toMatchObject({ status: 'notFound', data: { message: 'Profile not found' } });
});

test('a test can delay, replace and cut the next answers of a path', async () => {
  const path = '/v2/specialties/approved';
  const browser = openBrowser(service.url);

  service.next(path, { answer: { status: 'userError' }, times: 2 });
  service.next(path, { drop: true });
  expect([await browser.get(path), await browser.get(path)]).toEqual([
    { status: 'userError' },
    { status: 'userError' },
  ]);
  await expect(browser.get(path)).rejects.toThrow();

  service.next(path, { delay: 60 });
  const start = performance.now();
  expect(await browser.get(path)).toMatchObject({ status: 'success' });
  expect(performance.now() - start).toBeGreaterThan(50);
});

test('requests can be read afterwards, without their secrets', async () => {
  const path = '/v2/profiles/mirelapetrosian/password';
  await openBrowser(service.url).post(path, { newPassword: 'a-long-one' });
  expect(service.received('POST', path)).toEqual([{ newPassword: '…' }]);
});

test('a member hears of news at once, and nobody else does', async () => {
  const channel = (id: number) => `${service.url}/realtime/private-profile-${id}`;
  const own = await fetch(channel(1001));
  const reader = own.body!.pipeThrough(new TextDecoderStream()).getReader();
  const stranger = await openBrowserAs(service.url, 'odetteverhaeghen');
  await stranger.post('/v2/profiles/mirelapetrosian/message', { body: 'Tea?' });

  let heard = '';
  while (!heard.includes('data:')) heard += (await reader.read()).value;
  expect(heard).toContain('event: in-app-notification');
  expect(heard).toContain('Tea?');
  await reader.cancel();

  const other = await fetch(channel(1002));
  expect(await other.json()).toMatchObject({ status: 'unauthorized' });
});
