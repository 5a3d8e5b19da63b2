import { openApp, startService } from '../e2e/app';
import { note } from './figures';
import { watchDrawings } from './watchDrawings';

test('a member scrolls through the feed', async () => {
  const app = await openApp(await startService({ site: 'dist/bench' }), '/feed?category=all', { prepare: watchDrawings });
  await app.page.getByRole('link', { name: /^Photo by/ }).first().waitFor();
  await app.page.waitForTimeout(2000);

  const { longest, mounted, redrawn } = await app.page.evaluate(scroll);
  console.log(longest, mounted, redrawn);
  note('tiles mounted while scrolling', mounted, 70);
  note('tiles drawn again while scrolling', redrawn.WorkFeedPlace ?? 0, 0);
  note('longest task while scrolling', longest, 50, 'ms');
});

/** Three screens a second, as a quick thumb does it. */
async function scroll() {
  const feed = document.getElementById('feed')!;
  let longest = 0;
  let mounted = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
  }).observe({ type: 'longtask' });

  window.redrawn = {};
  const start = performance.now();
  while (performance.now() < start + 10_000) {
    feed.scrollTop = ((performance.now() - start) / 1000) * 3 * window.innerHeight;
    await new Promise(requestAnimationFrame);
    mounted = Math.max(mounted, feed.querySelectorAll('[role=link] img').length);
  }
  return { longest, mounted, redrawn: window.redrawn };
}
