/*
 * Counts which views are drawn again by something small: a love, a pushed count, a follow, a
 * second visit, a letter. watchDrawings has to be in the page from its start; findRedraws then
 * empties its counts, acts, and reads them by view name. The figures have no unit, so one above
 * its limit fails the run.
 */
import { type App, openApp, startService } from '../e2e/app';
import { note } from './figures';
import { openFeed } from './openFeed';
import { countRedraws, watchDrawings } from './watchDrawings';

const MEMBER = 'mirelapetrosian';

test('a love draws its own tile, a new count nothing of the feed', async () => {
  const service = await startService({ member: MEMBER });
  const app = await openFeed({ service, photos: 500, prepare: watchDrawings });
  const heart = app.page.locator('#feed [aria-label^=Love]').first();

  const byLove = await findRedraws(app, () => heart.tap());
  note('tiles drawn again by a love', countRedraws(byLove, ['WorkFeedItem']), 1);

  // Comes from the service by itself, without any press in the app.
  const byCount = await findRedraws(app, async () => service.push(MEMBER, { type: 'newMessage' }));
  const feed = ['FeedScreen', 'WorkFeed', 'WorkFeedItem'];
  note('views of the feed drawn again by a new count', countRedraws(byCount, feed), 0);
});

test('a follow draws no photo', async () => {
  const app = await openApp(await startService(), '/lumerre', { prepare: watchDrawings });
  await app.see('Follow');
  const byFollow = await findRedraws(app, () => app.press('Follow'));
  note('tiles drawn again by a follow', countRedraws(byFollow, ['WorkFeedItem']), 0);
});

test('a profile that the app knows is read again without a new frame', async () => {
  const app = await openApp(await startService(), '/feed', { prepare: watchDrawings });
  await app.seeTitle('Inspiration');
  // This first visit makes the profile known; only the second one is counted.
  await app.follow('/tobiaswrenfeld');
  await app.see('Message');
  await app.press('Back');
  const byOpening = await findRedraws(app, () => app.follow('/tobiaswrenfeld'));
  const frame = ['ProfileHeader', 'StaffFrame', 'ScrollViewWithContext'];
  note('frames of a known profile drawn again as it opens', countRedraws(byOpening, frame), 0);
});

test('a letter draws its field, not the form around it', async () => {
  const service = await startService({ member: 'helenesanderviken' });
  const path = '/verande/submissions/the-long-evening';
  const app = await openApp(service, path, { prepare: watchDrawings });
  await app.press('Settings');
  // Also leaves the focus in the field, where the single letter typed below has to go.
  await app.write('Title', 'The Longest Evening');
  const byLetter = await findRedraws(app, () => app.page.keyboard.type('s'));
  // Some redraws are allowed here: 30 pass, 31 fail the run.
  note('views of a call’s form drawn again by a letter', countRedraws(byLetter), 30);
});

/** How often each view was drawn again for something, by name. */
async function findRedraws(app: App, act: () => Promise<void>): Promise<Record<string, number>> {
  await app.page.waitForTimeout(4000); // the screen comes to rest
  // Emptied only once the screen rests, so that drawings of the start aren't blamed on the act.
  await app.page.evaluate(() => {
    window.redrawn = {};
  });
  await act();
  // Gives redraws that follow an answer of the service time to happen; later ones aren't counted.
  await app.page.waitForTimeout(1500);
  return app.page.evaluate(() => window.redrawn);
}
