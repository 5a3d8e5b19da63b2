import { availableParallelism, loadavg } from 'node:os';

import type { Reporter, TestModule } from 'vitest/node';

/** Prints each limit with what was measured. A figure above its limit fails the run. */
export default class FigureTable implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]) {
    const tests = modules.flatMap((module) => [...module.children.allTests()]);
    const figures = tests.flatMap((test) => test.meta().figures ?? []);
    console.table(
      figures.map(({ what, limit, measured, unit }) => ({
        what,
        limit: `${limit} ${unit}`.trim(),
        measured: `${Number(measured.toPrecision(3))} ${unit}`.trim(),
        '': measured > limit ? 'over' : 'ok',
      })),
    );
    if (loadavg()[0]! > availableParallelism()) console.log('The machine is busy: times may be too high.');
    if (figures.some(({ measured, limit }) => measured > limit)) process.exitCode = 1;
  }
}
