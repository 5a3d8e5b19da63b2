import type { Reporter, TestModule } from 'vitest/node';

/** Prints what was measured beside its limit, then what failed. */
export default class FigureTable implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]) {
    const tests = modules.flatMap((module) => [...module.children.allTests()]);
    const rows = tests.flatMap((test) => test.meta().figures ?? []);
    console.table(
      rows.map(({ what, limit, measured, unit }) => ({
        what,
        limit: `${limit} ${unit}`,
        measured: `${measured} ${unit}`,
        '': measured > limit ? 'too high' : '',
      })),
    );
  }
}
