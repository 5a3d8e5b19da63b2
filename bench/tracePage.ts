import type { App } from '../e2e/app';

interface TraceEvent {
  readonly name: string;
  readonly pid: number;
  readonly tid: number;
  /** All times are in microseconds. */
  readonly ts: number;
  readonly dur?: number;
  /** The processor's own time: less than the duration when the machine was busy with something else. */
  readonly tdur?: number;
  readonly args: { readonly name?: string };
}

/** Watches the page while something happens. What other programs take from it doesn't count. */
export async function tracePage(app: App, act: () => Promise<unknown>) {
  const browser = app.context.browser()!;
  let trace: Buffer;
  await browser.startTracing(app.page, { categories: ['toplevel', 'blink.user_timing'] });
  try {
    await act();
  } finally {
    trace = await browser.stopTracing();
  }
  const { traceEvents: events } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const pages = events.filter(({ args }) => args.name === 'CrRendererMain');
  const tasks = events.filter(
    ({ name, pid, tid }) =>
      name === 'ThreadControllerImpl::RunTask' && pages.some((page) => page.pid === pid && page.tid === tid),
  );
  const getMark = (mark: string) => events.findLast(({ name }) => name === mark)!.ts;

  return {
    /** The longest that the page could not answer a finger, in milliseconds. */
    longestTask: Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000,
    /** Milliseconds between two marks that the page made (`performance.mark`). */
    getTime(from: string, to: string): number {
      const start = getMark(from);
      const end = getMark(to);
      const waits = tasks
        .filter(({ ts }) => ts >= start && ts < end)
        .map(({ dur = 0, tdur = 0 }) => dur - tdur);
      return (end - start - waits.reduce((sum, wait) => sum + wait, 0)) / 1000;
    },
  };
}
