/*
 * Times five openings: a photo, a sheet, a tab, and a profile both new and known. All runs share
 * one app with a long feed, and each closes what it opened and comes back through another tab, so
 * that the next finds the feed as before.
 */
import { median, note } from './figures';
import { findPhotos, openFeed } from './openFeed';
import { timeOpening } from './timeOpening';

const RUNS = 3;

test('what a member opens is there at once', async () => {
  const app = await openFeed();
  const photo: number[] = [];
  const sheet: number[] = [];
  const tab: number[] = [];
  const newProfile: number[] = [];
  const knownProfile: number[] = [];

  for (let run = 0; run < RUNS; run += 1) {
    const openPhoto = () => findPhotos(app).nth(run).tap();
    photo.push(await timeOpening(app, openPhoto, { selector: '[aria-label=More]' }));
    sheet.push(await timeOpening(app, () => app.press('More'), { selector: '[role=dialog]' }));
    await app.press('Cancel');
    await app.dontSee('Cancel');

    await app.press('Show credits');
    const member = app.page.getByRole('dialog').getByRole('link').first();
    // The same member twice: the first opening may have to wait for the service, the second finds
    // the profile in the app.
    for (const times of [newProfile, knownProfile]) {
      times.push(await timeOpening(app, () => member.tap(), { selector: '#window h1' }));
      await app.page.waitForTimeout(1000); // it has come to rest
      await app.press('Back');
      // The credits must be back before the next pass can tap the same link.
      await member.waitFor();
    }
    await app.press('Done');
    await app.press('Back');
    // Waits until the photo has closed, so that its closing doesn't fall into the time of the tab.
    await app.dontSee('Back');

    await app.press('Network');
    tab.push(await timeOpening(app, () => app.press('Inspo'), { selector: 'h1', text: 'Inspiration' }));
  }

  note('a photo out of the feed', median(photo), 100, 'ms');
  note('a sheet', median(sheet), 100, 'ms');
  note('a tab', median(tab), 100, 'ms');
  note('a profile that the app knows', median(knownProfile), 100, 'ms');
  note('a profile that comes from the service', median(newProfile), 500, 'ms');
});
