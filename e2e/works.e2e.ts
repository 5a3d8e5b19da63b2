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

  const seen = [getSlug(app)];
  while (seen.length < 10) {
    await app.swipe(400);
    await expect.poll(() => getSlug(app)).not.toBe(seen.at(-1));
    await app.page.waitForTimeout(500); // small photos pass quickly, until one comes to rest
    seen.push(getSlug(app));
  }
  expect(new Set(seen).size).toBe(10);

  await app.press('Show credits');
  await app.seeTitle('Credits');
  const profile = app.page.getByRole('dialog').getByRole('link').first();
  const name = (await profile.getAttribute('aria-label'))!;
  await profile.tap();
  await expect.poll(() => getSlug(app)).toBeUndefined();
  await app.see(name);
  await app.press('Back');
  await expect.poll(() => getSlug(app)).toBe(seen.at(-1));
  await app.press('Done');
  await app.press('Back');
  await app.seeTitle('Inspiration');
});

test('a member hides a photo from the portfolio, makes it private, and takes both back', async () => {
  const member = 'imogencastlethorpe';
  const service = await startService({ member });
  const answer = await fetch(`${service.url}/api/v2/profiles/${member}/latest-works`);
  const { payload } = (await answer.json()) as { payload: { records: { slug: string }[] }[] };
  const { slug } = payload[0]!.records[0]!;
  const app = await openApp(
    service,
    `/standalone-work-detail?slug=${slug}&collection=profile/${member}/latest`,
  );

  await app.press('More');
  await app.press('Hide from Portfolio');
  await app.press('Hide');
  await app.see('Hidden');
  await app.press('Re-add to Portfolio');
  await app.press('Re-add');
  await app.dontSee('Hidden');

  await app.press('Make Private');
  await app.press('Make Private');
  await app.see('Photo made private');
  await app.dontSee(/^Love\b/);
  await app.press('More');
  await app.press('Make Public');
  await app.press('Make Public');
  await app.see(/^Love\b/);
});
