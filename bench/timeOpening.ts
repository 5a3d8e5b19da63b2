import type { App } from '../e2e/app';
import { traceTasks } from './traceTasks';

interface Sign {
  readonly selector: string;
  readonly text?: string;
}

/**
 * Milliseconds from the end of a press until the first picture of what it opens is on the screen. Those in which the
 * machine let the page wait for other programs don't count.
 */
export async function timeOpening(app: App, press: () => Promise<unknown>, sign: Sign): Promise<number> {
  const { tasks, getMark } = await traceTasks(app, async () => {
    const painted = app.page.evaluate(markOpening, sign);
    await press();
    await painted;
  });

  const start = getMark('pressed');
  const end = getMark('painted');
  const waits = tasks
    .filter((task) => task.start >= start && task.start < end)
    .map(({ duration, work }) => duration - work);
  return end - start - waits.reduce((sum, wait) => sum + wait, 0);
}

/** Runs in the page. */
async function markOpening({ selector, text = '' }: Sign) {
  const isThere = () =>
    [...document.querySelectorAll(selector)].some(
      (element) => element.checkVisibility() && element.textContent.includes(text),
    );
  await new Promise<void>((pressed) => {
    const mark = ({ timeStamp }: Event) => {
      performance.mark('pressed', { startTime: timeStamp });
      pressed();
    };
    document.addEventListener('click', mark, { capture: true, once: true });
  });
  while (!isThere()) await new Promise(requestAnimationFrame);
  await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
  performance.mark('painted');
}
