import { median, note } from './figures';
import { findPhotos, openFeed } from './openFeed';
import { timeOpening } from './timeOpening';

const RUNS = 7;

test('what a member opens is there at once', async () => {
  const app = await openFeed();

  const times = { photo: [] as number[], sheet: [] as number[], tab: [] as number[] };
  const profile = { fetched: [] as number[], stored: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    const openPhoto = () => findPhotos(app).nth(run).tap();
    times.photo.push(await timeOpening(app, openPhoto, { selector: '[aria-label=More]' }));
    times.sheet.push(await timeOpening(app, () => app.press('More'), { selector: '[role=dialog]' }));
    await app.press('Cancel');
    await app.dontSee('Cancel');

    await app.press('Show credits');
    const member = app.page.getByRole('dialog').getByRole('link').first();
    const heading = { selector: 'h1', text: (await member.getAttribute('aria-label'))! };
    for (const list of [profile.fetched, profile.stored]) {
      list.push(await timeOpening(app, () => member.tap(), heading));
      await app.seeTitle(heading.text);
      await app.press('Back');
      await member.waitFor();
    }
    await app.press('Done');
    await app.press('Back');
    await app.dontSee('Back');

    await app.press('Network');
    times.tab.push(await timeOpening(app, () => app.press('Inspo'), { selector: 'h1', text: 'Inspiration' }));
  }
  console.log(
    JSON.stringify({ ...times, ...profile }, (_, v) => (typeof v === 'number' ? Math.round(v) : v)),
  );

  note('a photo out of the feed', median(times.photo), 100, 'ms');
  note('a sheet', median(times.sheet), 100, 'ms');
  note('a tab', median(times.tab), 100, 'ms');
  note('a profile that the app knows', median(profile.stored), 100, 'ms');
  note('a profile that comes from the service', median(profile.fetched), 500, 'ms');
});
