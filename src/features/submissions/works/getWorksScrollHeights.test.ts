import { getWorksDefaultScrollHeight, getWorksMaxScrollHeight } from './getWorksScrollHeights';

test.each([
  { height: 600, works: 3, max: 510, start: 350 },
  { height: 1000, works: 3, max: 850, start: 550 },
  { height: 2000, works: 3, max: 1700, start: 680 },
  { height: 1000, works: 0, max: 100, start: 0 },
])('$works works on a height of $height', ({ height, works, max, start }) => {
  expect(getWorksMaxScrollHeight(height, works)).toBeCloseTo(max);
  expect(getWorksDefaultScrollHeight(height, works)).toBeCloseTo(start);
});
