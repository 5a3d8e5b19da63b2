import { getBlocksBetween } from './blocksNearViewport';

const blocks = { count: 5, usualHeight: 100, heights: new Map([[1, 300]]) }; // at 0, 100, 400, 500, 600; ends at 700

test.each([
  { top: -200, bottom: 50, near: [0, 1], room: [0, 600] },
  { top: 150, bottom: 450, near: [1, 3], room: [100, 200] },
  { top: 650, bottom: 1200, near: [4, 5], room: [600, 0] },
  { top: 2000, bottom: 3000, near: [5, 5], room: [700, 0] },
])('between $top and $bottom lie the blocks $near', ({ top, bottom, near, room }) => {
  const { first, end, roomBefore, roomAfter } = getBlocksBetween(blocks, { top, bottom });
  expect([first, end]).toEqual(near);
  expect([roomBefore, roomAfter]).toEqual(room);
});
