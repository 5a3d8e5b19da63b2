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
