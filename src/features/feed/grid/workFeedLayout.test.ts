import { range } from '@/core/lists';

import { createWork } from '../../../../test/works';
import { getMinMaxRenderIndexes, getNumCols, getWorksWithLayout } from './workFeedLayout';

test.each([
  [360, 2, 2],
  [800, 2, 2],
  [1200, 2, 4],
  [1201, 2, 4],
  [2999, 3, 9],
  [5000, 3, 10],
])('a width of %i with at least %i columns has %i', (containerWidth, minCols, columns) => {
  expect(getNumCols({ containerWidth, minCols })).toBe(columns);
});

/** Works of all proportions, always the same ones. */
const createWorks = (count: number) =>
  range(count).map((id) =>
    createWork({ id, width: 300 + ((id * 7919) % 600), height: 300 + ((id * 104729) % 600) }),
  );

test('a work goes to the shortest column, and of equal ones to the leftmost', () => {
  const works = [
    createWork({ id: 1, width: 100, height: 200 }),
    createWork({ id: 2, width: 100, height: 100 }),
    createWork({ id: 3, width: 0, height: 0 }), // unknown: a square
    createWork({ id: 4, width: 100, height: 100 }),
  ];
  const { worksWithLayout, totalHeight } = getWorksWithLayout({
    works,
    numCols: 2,
    containerWidth: 340,
    gap: 10,
    workFooterHeight: 50,
  });
  expect(worksWithLayout.map(({ left, top, width, height }) => [left, top, width, height])).toEqual([
    [0, 0, 165, 330],
    [175, 0, 165, 165],
    [175, 225, 165, 165],
    [0, 390, 165, 165],
  ]);
  expect(totalHeight).toBe(555);
});

test('works that stay where they were keep their records', () => {
  const works = createWorks(200);
  const params = { numCols: 3, containerWidth: 390 };
  const { worksWithLayout: before } = getWorksWithLayout({ works: works.slice(0, 150), ...params });

  const longer = getWorksWithLayout({ works, ...params }, before).worksWithLayout;
  expect(longer.slice(0, 150).every((record, index) => record === before[index])).toBe(true);
  expect(longer).toEqual(getWorksWithLayout({ works, ...params }).worksWithLayout);

  const loved = works.with(40, { ...works[40]!, loved: true });
  const changed = getWorksWithLayout({ works: loved, ...params }, longer).worksWithLayout;
  expect(changed.filter((record, index) => record !== longer[index])).toMatchObject([
    { work: { loved: true } },
  ]);
});

test('the works to draw are those from one margin above the visible part to the first below', () => {
  const { worksWithLayout, totalHeight } = getWorksWithLayout({
    works: createWorks(400),
    numCols: 3,
    containerWidth: 390,
  });
  const place = { worksWithLayout, containerHeight: 844, containerTop: 180, renderThreshold: 500 };

  for (let scrollTop = -50; scrollTop < totalHeight; scrollTop += 97) {
    const from = Math.max(0, scrollTop) - 180 - 500;
    const to = Math.max(0, scrollTop) - 180 + 844 + 500;
    const first = worksWithLayout.findIndex(({ top, bottom }) => top <= to && bottom > from);
    const below = worksWithLayout.findIndex(({ top }) => top > to);
    expect(getMinMaxRenderIndexes({ ...place, scrollTop })).toEqual([first, below < 0 ? 399 : below]);
  }
  expect(getMinMaxRenderIndexes({ ...place, scrollTop: totalHeight + 5000 })).toEqual([0, 0]);
});
