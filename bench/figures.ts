import { expect, TestRunner } from 'vitest';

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

/** Puts a figure into the table. One that is too high fails the run, but for times: machines differ. */
export function note(what: string, measured: number, limit: number, unit = '') {
  const figure = { what, limit, measured: Math.round(measured * 10) / 10, unit };
  const { meta } = TestRunner.getCurrentTest()!;
  meta.figures = [...(meta.figures ?? []), figure];
  if (unit !== 'ms') expect.soft(measured, what).toBeLessThanOrEqual(limit);
}

export const median = (values: readonly number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
