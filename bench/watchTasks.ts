import type { App } from '../e2e/app';

interface TraceEvent {
  readonly name: string;
  readonly pid: number;
  readonly tid: number;
  /** Processor time in microseconds. */
  readonly tdur?: number;
  readonly args: { readonly name?: string };
}

/**
 * The page's longest task while something happens, in milliseconds. It is the processor's time, not the clock's: what
 * else the machine does meanwhile makes no difference.
 */
export async function findLongestTask(app: App, act: () => Promise<unknown>): Promise<number> {
  const browser = app.context.browser()!;
  await browser.startTracing(app.page, { categories: ['toplevel'] });
  await act();
  const trace = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] };

  const pages = trace.traceEvents.filter(({ args }) => args.name === 'CrRendererMain');
  const isOfPage = ({ pid, tid }: TraceEvent) => pages.some((page) => page.pid === pid && page.tid === tid);
  const tasks = trace.traceEvents.filter((event) => event.name.endsWith('::RunTask') && isOfPage(event));
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
