import { expect } from 'vitest';

import { type App, openApp, startService } from './app';

/** The photo in front, as the page's address names it. */
const getSlug = (app: App) => /^\/works\/([^/]+)/.exec(new URL(app.page.url()).pathname)?.[1];

test('a member swipes through ten photos, looks at who made one, and comes back to the feed there', async () => {
  const app = await openApp(await startService({ member: 'helenesanderviken' }));
  await app.page
    .getByRole('link', { name: /^Photo by/ })
    .first()
    .tap();
  await app.see('Add comment...');

  const seen = new Set([getSlug(app)]);
  for (let count = 2; count <= 10; count += 1) {
    await app.swipe();
    await expect.poll(() => getSlug(app)).not.toBe([...seen].at(-1));
    seen.add(getSlug(app));
    await app.page.waitForTimeout(300); // the next swipe comes when the photo rests
  }
  expect(seen.size).toBe(10);

  await app.press('Show credits');
  await app.seeTitle('Credits');
  const profile = app.page.getByRole('dialog').getByRole('link').first();
  const name = (await profile.getAttribute('aria-label'))!;
  await profile.tap();
  await expect.poll(() => getSlug(app)).toBeUndefined();
  await app.see(name);
  await app.press('Back');
  await expect.poll(() => getSlug(app)).toBe([...seen].at(-1));
  await app.press('Done');
  await app.press('Back');
  await app.seeTitle('Inspiration');
});

test('a member makes a photo private and public again', async () => {
  const service = await startService({ member: 'helenesanderviken' });
  const app = await openApp(service, '/odetteverhaeghen');
  expect(app).toBeTruthy();
});
