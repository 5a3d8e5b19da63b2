import { range } from '@/core/lists';
import type { ProfileModelDigital } from '@/domain/profile/profile';

import { createWork } from '../../../../test/works';
import { getTilesInSight, getWorkRowEntries } from './workRowLayout';

const createDigitals = (count: number): ProfileModelDigital[] =>
  range(count).map((id) => ({ id, shotType: 'headshot', dateCreated: 0 }));
const row = { digitals: [], workHeight: 150, workMarginRight: 0 };

test.each([
  { name: 'as their pictures ask for', row, offsets: [0, 100, 325], width: 150 },
  { name: 'all alike', row: { ...row, workWidth: 80, workMarginRight: 5 }, offsets: [0, 85, 170], width: 80 },
  {
    name: 'after three digitals',
    row: { ...row, workHeight: 190, workMarginRight: 1, workLimit: 2, digitals: createDigitals(3) },
    offsets: [0, 311],
    width: 190 * (2 / 3),
  },
])('works lie side by side, $name', ({ row: params, offsets, width }) => {
  const works = [
    createWork({ width: 1000, height: 1500 }),
    createWork({ width: 1500, height: 1000 }),
    createWork({ width: 0, height: 1000 }), // a square, for want of a size
  ];
  const entries = getWorkRowEntries({ ...params, works });
  expect(entries.map(({ offset }) => Math.round(offset))).toEqual(offsets);
  expect(entries.at(-1)!.width).toBeCloseTo(width);
});

test.each([
  { left: 0, shown: [0, 5] },
  { left: 350, shown: [2, 9] },
  { left: 1100, shown: [10, 15] },
  { left: 5000, shown: [14, 15] }, // the row has become shorter
])('scrolled by $left, a row of 15 draws $shown', ({ left, shown }) => {
  const works = range(15).map((id) => createWork({ id }));
  const entries = getWorkRowEntries({ ...row, workWidth: 100, works });
  const { first, end } = getTilesInSight(entries, { left, width: 390 });
  expect([first, end]).toEqual(shown);
});
