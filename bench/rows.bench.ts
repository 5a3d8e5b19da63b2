/*
 * Notes how many photos the fullest row in the credits mounts. Tiles whose tops are equally high
 * make up a row.
 */
import { note } from './figures';
import { findPhotos, openFeed } from './openFeed';

test('a row of photos draws those in sight', async () => {
  const app = await openFeed({ photos: 50 });
  await findPhotos(app).first().tap();
  await app.press('Show credits');
  const photos = app.page.getByRole('dialog').getByRole('link', { name: /^Photo by/ });
  await photos.first().waitFor();

  const tops = await photos.evaluateAll((tiles) => tiles.map((tile) => tile.getBoundingClientRect().top));
  // Tops of 100, 100, 100 and 340 give 3, 3, 3 and 1, so the fullest row has 3.
  const rows = tops.map((top) => tops.filter((other) => other === top).length);
  note('tiles mounted in one row', Math.max(...rows), 8);
});
