import { type App, openApp, startService } from '../e2e/app';
import { note } from './figures';
import { openFeed } from './openFeed';
import { watchDrawings } from './watchDrawings';

const FEED = ['FeedScreen', 'WorkFeed', 'WorkFeedItem'];

test('a love draws its own tile, a new count no tile at all', async () => {
  const service = await startService({ member: 'mirelapetrosian' });
  const app = await openFeed({ service, prepare: watchDrawings });
  const heart = app.page.locator('[aria-label=Love][aria-selected=false]').first();

  const byLove = await countRedraws(app, () => heart.tap());
  note('tiles drawn again by a love', byLove.WorkFeedItem ?? 0, 1);

  const byCount = await countRedraws(app, async () =>
    service.push('mirelapetrosian', { type: 'newMessage' }),
  );
  note('views of the feed drawn again by a new count', sum(byCount, FEED), 0);
});

test('a follow draws no photo', async () => {
  const app = await openApp(await startService(), '/lumerre', { prepare: watchDrawings });
  await app.see('Follow');
  const redrawn = await countRedraws(app, () => app.press('Follow'));
  note('tiles drawn again by a follow', redrawn.WorkFeedItem ?? 0, 0);
});

const sum = (redrawn: Record<string, number>, names: readonly string[]) =>
  names.reduce((total, name) => total + (redrawn[name] ?? 0), 0);

/** How often each view was drawn again for something, by name. */
async function countRedraws(app: App, act: () => Promise<void>): Promise<Record<string, number>> {
  await app.page.waitForTimeout(4000); // the screen comes to rest
  await app.page.evaluate(() => {
    window.redrawn = {};
  });
  await act();
  await app.page.waitForTimeout(1500);
  return app.page.evaluate(() => window.redrawn);
}
