/*
 * Times how long a photo, a sheet and a tab take to show in the app built into dist/bench. Each
 * run goes from the feed into a photo and its sheet, then by way of another tab back to the feed,
 * where the next one starts. Both ends are taken by the page's own clock, so the test's way to the
 * browser doesn't count.
 */
import { type App, openApp, startService } from '../e2e/app';
import { median, note } from './figures';

const RUNS = 7;

test('what a member opens is there at once', async () => {
  const app = await openApp(await startService({ site: 'dist/bench' }), '/feed?category=all');
  const tiles = app.page.getByRole('link', { name: /^Photo by/ });
  await tiles.first().waitFor();

  const work: number[] = [];
  const sheet: number[] = [];
  const profile: number[] = [];
  const tab: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    // Each run takes the next tile, so none opens the same one again.
    work.push(await time(app, () => tiles.nth(run).tap(), 'More'));
    sheet.push(await time(app, () => app.press('More'), 'Cancel'));
    await app.press('Cancel');
    await app.dontSee('Cancel');
    await app.press('Back');
    await app.dontSee('Back');
    await app.press('Network');
    tab.push(await time(app, () => app.press('Inspo'), 'Inspiration'));
  }
  console.log({ work, sheet, tab });
  note('a photo out of the feed', median(work), 100, 'ms');
  note('a sheet', median(sheet), 100, 'ms');
  note('a tab', median(tab), 100, 'ms');
});

/** From the end of a press until something with this name is painted. */
async function time(app: App, press: () => Promise<void>, name: string): Promise<number> {
  // Awaited only after the press: the listener must be in the page before the click comes.
  const painted = app.page.evaluate(async (name) => {
    const pressed = new Promise<number>((resolve) => {
      document.addEventListener('click', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true });
    });
    const isThere = () =>
      [...document.querySelectorAll<HTMLElement>('[role]')].some(
        (element) => (element.ariaLabel ?? element.textContent) === name && element.checkVisibility(),
      );
    const start = await pressed;
    while (!isThere()) await new Promise(requestAnimationFrame);
    // A frame's callback runs before the painting, and the timeout set in it afterwards.
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    return performance.now() - start;
  }, name);
  await press();
  return painted;
}
