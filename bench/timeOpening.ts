import type { App } from '../e2e/app';
import { tracePage } from './tracePage';

interface Sign {
  readonly selector: string;
  readonly text?: string;
}

/** Milliseconds from the end of a press until the first picture of what it opens is on the screen. */
export async function timeOpening(app: App, press: () => Promise<unknown>, sign: Sign): Promise<number> {
  const trace = await tracePage(app, async () => {
    const painted = app.page.evaluate(markOpening, sign);
    await press();
    await painted;
  });
  return trace.getTime('pressed', 'painted');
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
  do await new Promise(requestAnimationFrame);
  while (!isThere());
  await new Promise((painted) => setTimeout(painted)); // this very frame shows it
  performance.mark('painted');
}
