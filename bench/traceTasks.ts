import type { App } from '../e2e/app';

/** A piece of work of the page that nothing could interrupt. Times are in milliseconds. */
export interface Task {
  readonly start: number;
  readonly duration: number;
  /** The processor's own time for it: less than the duration when the machine was busy with something else. */
  readonly work: number;
}

interface TraceEvent {
  readonly name: string;
  readonly pid: number;
  readonly tid: number;
  readonly ts: number;
  readonly dur?: number;
  readonly tdur?: number;
  readonly args: { readonly name?: string };
}

/** What the page does while something happens, and when it made its marks (`performance.mark`). */
export async function traceTasks(app: App, act: () => Promise<unknown>) {
  const browser = app.context.browser()!;
  await browser.startTracing(app.page, { categories: ['toplevel', 'blink.user_timing'] });
  await act();
  const text = (await browser.stopTracing()).toString();
  const { traceEvents: events } = JSON.parse(text) as { traceEvents: TraceEvent[] };

  const pages = events.filter(({ args }) => args.name === 'CrRendererMain');
  const isOfPage = ({ pid, tid }: TraceEvent) => pages.some((page) => page.pid === pid && page.tid === tid);
  const tasks = events
    .filter((event) => event.name === 'ThreadControllerImpl::RunTask' && isOfPage(event))
    .map(({ ts, dur = 0, tdur = 0 }): Task => ({
      start: ts / 1000,
      duration: dur / 1000,
      work: tdur / 1000,
    }));
  const getMark = (name: string) => events.find((event) => event.name === name)!.ts / 1000;
  return { tasks, getMark };
}

/** The longest that the page could not answer a finger. */
export async function findLongestTask(app: App, act: () => Promise<unknown>): Promise<number> {
  const { tasks } = await traceTasks(app, act);
  return Math.max(...tasks.map(({ work }) => work));
}
