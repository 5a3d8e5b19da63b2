import { getOwn } from '@/core/store/keyedRecord';

type Bounds = readonly [min: number | null, max: number | null];

const BOUNDS: Record<string, Bounds> = {
  count1: [0, 1_000],
  count2: [1_000, 10_000],
  count3: [10_000, 100_000],
  count4: [100_000, 500_000],
  count5: [500_000, 1_000_000],
  count6: [1_000_000, null],
};

/** How many followers the members of a bucket have. */
export function getMinMaxCounts(count: string | null | undefined): Bounds {
  return getOwn(BOUNDS, count ?? '') ?? [null, null];
}
