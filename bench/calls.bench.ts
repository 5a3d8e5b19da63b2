/*
 * Measures how soon the tab of calls opens and how smoothly its lists scroll, and notes each
 * figure against a limit in milliseconds. Openings are timed twice in every new app, which keeps a
 * first visit apart from a return. The scrolling runs inside the page, while tracePage around it
 * gives the longest task.
 */
import { openApp, startService } from '../e2e/app';
import { median, note } from './figures';
import { timeOpening } from './timeOpening';
import { tracePage } from './tracePage';

const RUNS = 3;

test('the tab of calls opens at once', async () => {
  const service = await startService();
  const first: number[] = [];
  const again: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const app = await openApp(service, '/feed');
    await app.page.waitForTimeout(4000); // nothing is left of the start
    for (const times of [first, again]) {
      times.push(
        await timeOpening(app, () => app.press('Submit'), { selector: 'h1', text: 'Calls for Work' }),
      );
      await app.page.waitForTimeout(1000);
      // Back to another tab, so that the second pass has something to open.
      await app.press('Inspo');
    }
  }
  note('the tab of calls, for the first time', median(first), 100, 'ms');
  note('the tab of calls', median(again), 100, 'ms');
});

test.each([
  { what: 'the home of calls', path: '/get-published' },
  { what: 'a thousand free calls', path: '/get-published?free=1' },
])('a member scrolls through $what', async ({ what, path }) => {
  const app = await openApp(await startService(), path);
  await app.page
    .getByRole('link', { name: /Verande|The Long Evening/ })
    .first()
    .waitFor();
  await app.page.waitForTimeout(4000); // nothing is left of the start
  const longestTasks: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const { longestTask } = await tracePage(app, () => app.page.evaluate(scroll));
    longestTasks.push(longestTask);
  }
  // The worst run counts, not the median, so one slow pass is enough to go over.
  note(`longest task while ${what} pass by`, Math.max(...longestTasks), 50, 'ms');
});

/** Two seconds on the way down, at three screens a second. */
async function scroll() {
  const list = document.getElementById('get-published-calls')!;
  // At a height of 900 pixels a step is 45, and 120 of them cover 5,400. Nothing resets the list,
  // so the next run goes on from there.
  const step = (3 * window.innerHeight) / 60;
  for (let frame = 0; frame < 120; frame += 1) {
    list.scrollTop += step;
    await new Promise(requestAnimationFrame);
  }
}
