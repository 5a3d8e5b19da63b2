import { range } from '@/core/lists';

/** How many pages stand side by side before some are left out. */
const WINDOW_SIZE = 12;
const HALF_WINDOW = WINDOW_SIZE / 2;

/** The pages to link to, counted from 0: those around the current one, the first and the last. Null is a gap. */
export function getPageLinks({
  current,
  count,
}: {
  readonly current: number;
  readonly count: number;
}): (number | null)[] {
  if (count <= WINDOW_SIZE) return range(count);

  // Near one end, the other side takes the room.
  const start = Math.min(Math.max(0, current - HALF_WINDOW), count - WINDOW_SIZE);
  const end = start + WINDOW_SIZE;
  const last = count - 1;
  return [
    ...(start > 0 ? [0] : []),
    ...(start > 1 ? [null] : []),
    ...range(WINDOW_SIZE).map((index) => start + index),
    ...(end < last ? [null] : []),
    ...(end <= last ? [last] : []),
  ];
}
