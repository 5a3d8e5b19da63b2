import { TestRunner } from 'vitest';

export interface Figure {
  readonly what: string;
  readonly limit: number;
  readonly measured: number;
  readonly unit: string;
}

declare module 'vitest' {
  interface TaskMeta {
    figures?: Figure[];
  }
}

/** Puts a figure into the table. */
export function note(what: string, measured: number, limit: number, unit = '') {
  const { meta } = TestRunner.getCurrentTest()!;
  meta.figures = [...(meta.figures ?? []), { what, limit, measured, unit }];
}

export const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** Milliseconds that one of many runs takes, in the best of several rounds: in the others the machine was busy. */
export function timeRun(act: (run: number) => void, runs = 1000): number {
  const rounds = Array.from({ length: 10 }, () => {
    const start = performance.now();
    for (let run = 0; run < runs; run += 1) act(run);
    return performance.now() - start;
  });
  return Math.min(...rounds) / runs;
}
