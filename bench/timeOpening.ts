import type { App } from '../e2e/app';

interface Sign {
  readonly selector: string;
  readonly text?: string;
}

/** Milliseconds from the end of a press until the first picture of what it opens is on the screen. */
export async function timeOpening(app: App, press: () => Promise<unknown>, sign: Sign): Promise<number> {
  const opened = app.page.evaluate(async ({ selector, text = '' }) => {
    const isThere = () =>
      [...document.querySelectorAll(selector)].some(
        (element) => element.checkVisibility() && element.textContent.includes(text),
      );
    const pressedAt = await new Promise<number>((resolve) => {
      document.addEventListener('click', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true });
    });
    while (!isThere()) await new Promise(requestAnimationFrame);
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
    return performance.now() - pressedAt;
  }, sign);
  await press();
  return opened;
}
