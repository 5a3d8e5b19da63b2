import type { App } from '../e2e/app';
import { note } from './figures';
import { findPhotos, openFeed } from './openFeed';

const MB = 1024 * 1024;

test('feeds that are closed or loaded anew leave nothing behind', async () => {
  const app = await openFeed({ photos: 50 });
  await findPhotos(app).nth(3).tap();
  await app.press('Show credits');

  // The first round brings all records; the second holds the same ones.
  await openFeeds(app, 10);
  const before = await measureHeap(app);
  await openFeeds(app, 10);
  note('memory after ten feeds opened and closed', ((await measureHeap(app)) - before) / MB, 5, 'MB');

  await app.press('Done');
  await app.press('Back');
  await refresh(app, 2);
  const after = await measureHeap(app);
  await refresh(app, 10);
  note('memory after ten refreshes', ((await measureHeap(app)) - after) / MB, 5, 'MB');
});

/** The feed of the photo's genre, again and again. */
async function openFeeds(app: App, count: number) {
  for (let feed = 0; feed < count; feed += 1) {
    const genre = app.page.getByRole('dialog').getByRole('link', { name: 'Fashion', exact: true });
    await genre.tap();
    await app.seeTitle('Inspiration');
    await app.page.waitForTimeout(400);
    await app.press('Back');
    await genre.waitFor();
  }
}

/** The tab's second press, at the top of the feed. */
async function refresh(app: App, count: number) {
  for (let time = 0; time < count; time += 1) {
    await app.press('Inspo');
    await app.page.waitForTimeout(400);
  }
}

/** What is left after everything that nobody holds is thrown away. */
async function measureHeap(app: App): Promise<number> {
  await app.page.waitForTimeout(3000);
  const page = await app.context.newCDPSession(app.page);
  await page.send('HeapProfiler.collectGarbage');
  const { usedSize } = await page.send('Runtime.getHeapUsage');
  await page.detach();
  return usedSize;
}
