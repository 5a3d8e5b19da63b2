import type { Locator } from 'playwright-core';

import { jobPosts } from '../service/jobs/jobPosts';
import { members } from '../service/profile/members';
import { type App, openApp, startService } from './app';

const getPath = (app: App) => new URL(app.page.url()).pathname;

async function findPhoto(app: App): Promise<Locator> {
  const photo = app.page.getByRole('link', { name: /^Photo by/ }).first();
  await photo.waitFor();
  return photo;
}

/** Two taps in one place, as quick as a thumb. */
async function tapTwice(app: App, target: Locator) {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  await app.tapTwiceAt(x + width / 2, y + height / 2);
}

test('the second tap of an impatient thumb does not reach the next screen', async () => {
  const app = await openApp(await startService(), '/tobiaswrenfeld');
  await tapTwice(app, await findPhoto(app));
  await app.see('Add comment...');

  await app.page.waitForTimeout(600); // a new screen takes no presses for a moment
  await tapTwice(app, app.find('Back'));
  await app.seeTitle('Tobias Wrenfeld');
  await app.page.waitForTimeout(500);
  expect(getPath(app)).toBe('/tobiaswrenfeld');
});

test('the second tap does not agree to what the first one opened', async () => {
  const service = await startService();
  const draft = service.db.get(jobPosts).all.find(({ status }) => status === 'draft')!;
  service.logIn(service.db.get(members).byId(draft.createdById)!.profile.slug);
  const app = await openApp(service, `/post-job?jobPostSlug=${draft.slug}&step=review`);
  await app.see('Post Job');
  await tapTwice(app, app.find('Post Job'));
  await app.see('Agree and Post');
  await app.page.waitForTimeout(500);
  expect(draft.status).toBe('draft');
  await app.press('Agree and Post');
  await expect.poll(() => draft.status).toBe('open');
});

test('a love given in a tunnel arrives once the train has left it, and nobody is thrown out', async () => {
  const service = await startService();
  const app = await openApp(service, '/', { mayWarn: /ERR_INTERNET|502|Error report|EventSource/ });
  await (await findPhoto(app)).tap();
  await app.see('Add comment...');
  await app.context.setOffline(true);
  await app.press(/^Love\b/);
  await app.context.setOffline(false);
  await expect
    .poll(() => service.received('POST', `/v2${getPath(app)}/love`), { timeout: 10_000 })
    .toHaveLength(1);

  service.next('/v2/app-session', { status: 502, answer: '<body>Bad gateway</body>' });
  await app.returnToApp();
  await expect.poll(() => service.received('GET', '/v2/app-session')).toHaveLength(2);
  await app.see('Add comment...');
});
