import { availableParallelism, loadavg } from 'node:os';

import type { Reporter, TestModule } from 'vitest/node';

/** They depend on the machine, and are only told. */
const TIMES = ['ms'];

/** Prints each limit with what was measured. A count above its limit fails the run. */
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
    if (figures.some(({ measured, limit, unit }) => measured > limit && !TIMES.includes(unit)))
      process.exitCode = 1;
  }
}
