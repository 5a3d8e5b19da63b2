/*
 * Scrolls through a feed of 5,000 photos and notes the longest task, the tiles mounted at once,
 * needless redraws and the growth of the page. The functions below the test run inside the page,
 * so they can use nothing of this module and hand their findings back as plain values. Each of
 * them that reports redraws empties window.redrawn itself first.
 */
import { median, note } from './figures';
import { openFeed } from './openFeed';
import { tracePage } from './tracePage';
import { countRedraws, watchDrawings } from './watchDrawings';

const PASSES = 5;

test('a member scrolls through 5,000 photos', async () => {
  const app = await openFeed({ prepare: watchDrawings });
  // Counted before any scrolling, as the base for the growth below.
  const elements = await app.page.locator('#feed *').count();

  const longestTasks: number[] = [];
  const mounted: number[] = [];
  let redraws = 0;
  for (let pass = 0; pass < PASSES; pass += 1) {
    const { longestTask } = await tracePage(app, async () => {
      const seen = await app.page.evaluate(scroll);
      mounted.push(seen.mounted);
      redraws += countRedraws(seen.redrawn, ['WorkFeedPlace']);
    });
    longestTasks.push(longestTask);
  }
  note('longest task at three screens a second', median(longestTasks), 50, 'ms');
  note('tiles mounted', Math.max(...mounted), 70);
  note('tiles drawn again when others come and go', redraws, 0);

  await app.page.evaluate(goToEndAndBack);
  // With 1,000 elements before and 1,040 now this is 0.04, noted as 4 %.
  const more = (await app.page.locator('#feed *').count()) / elements - 1;
  note('more page elements after the way to the end and back', more * 100, 5, '%');

  const redrawn = await app.page.evaluate(creep);
  note('views drawn again while the tiles stay', countRedraws(redrawn), 0);
});

/** Two seconds on the way down. */
async function scroll() {
  const feed = document.getElementById('feed')!;
  const step = (3 * window.innerHeight) / 60;
  let mounted = 0;
  window.redrawn = {};
  for (let frame = 0; frame < 120; frame += 1) {
    feed.scrollTop += step;
    await new Promise(requestAnimationFrame);
    // Looked up after each frame, since the highest number may last for just one of them.
    mounted = Math.max(mounted, feed.querySelectorAll('[role=link] img').length);
  }
  return { mounted, redrawn: window.redrawn };
}

async function goToEndAndBack() {
  const feed = document.getElementById('feed')!;
  // First to the end, then to the top again, with three seconds each for the tiles to change.
  for (const place of [feed.scrollHeight, 0]) {
    feed.scrollTop = place;
    await new Promise((resolve) => setTimeout(resolve, 3000));
  }
}

/** Goes on by a few pixels, where these bring no other tiles. */
async function creep() {
  const feed = document.getElementById('feed')!;
  const getTiles = () => [...feed.querySelectorAll('[role=link] img')].map((img) => img.getAttribute('src'));
  // Tries 2000, 2100, 2200 and so on, until a place is found where five steps of one pixel leave
  // the tiles alone.
  for (let top = 2000; ; top += 100) {
    feed.scrollTop = top;
    await new Promise((resolve) => setTimeout(resolve, 2000));
    const tiles = String(getTiles());
    // Emptied after the leap to this place, whose redraws are to be expected.
    window.redrawn = {};
    for (let step = 0; step < 5; step += 1) {
      feed.scrollTop += 1;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    // Other pictures mean that tiles came or went; the counts of this place are then dropped.
    if (String(getTiles()) === tiles) return window.redrawn;
  }
}
