/*
 * Swipes through six photos in a row and notes the median of each swipe's longest task.
 */
import { expect } from 'vitest';

import { median, note } from './figures';
import { findPhotos, openFeed } from './openFeed';
import { tracePage } from './tracePage';

const PHOTOS = 6;

test('a member swipes from photo to photo', async () => {
  const app = await openFeed({ photos: 500 });
  await findPhotos(app).first().tap();
  await app.see('Add comment...');
  await app.page.waitForTimeout(2000);

  const longestTasks: number[] = [];
  for (let photo = 0; photo < PHOTOS; photo += 1) {
    const address = app.page.url();
    const { longestTask } = await tracePage(app, async () => {
      await app.swipe(400);
      // A new address tells that the swipe has arrived. The half second after it keeps the work
      // that follows within the trace.
      await expect.poll(() => app.page.url(), { timeout: 10_000 }).not.toBe(address);
      await app.page.waitForTimeout(500);
    });
    longestTasks.push(longestTask);
  }
  note('longest task on the way to the next photo', median(longestTasks), 50, 'ms');
});
