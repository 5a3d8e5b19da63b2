import { findNearestBlock, moveBlock } from './gridOrder';

test.each([
  { from: 4, to: 1, fixed: '', order: 'aebcd' },
  { from: 4, to: 1, fixed: 'c', order: 'aecbd' },
  { from: 0, to: 4, fixed: 'bd', order: 'cbeda' },
  { from: 3, to: 2, fixed: '', order: 'abdce' },
])('from $from to $to around "$fixed" gives $order', ({ from, to, fixed, order }) => {
  expect(moveBlock('abcde'.split(''), from, to, (key) => fixed.includes(String(key))).join('')).toBe(order);
});

test.each([
  { position: { x: 100, y: 50 }, nearest: 'e' }, // half-way counts as its own place
  { position: { x: 100, y: 49 }, nearest: 'b' },
  { position: { x: 50, y: 0 }, nearest: 'a' },
  { position: { x: 100, y: 300 }, nearest: 'e' },
  { position: { x: 190, y: 10 }, nearest: 'b' }, // c may not be a target
])('at $position, a dragged e is nearest to $nearest', ({ position, nearest }) => {
  const shape = { columns: 3, width: 100, height: 100 };
  const targets = ['a', 'b', 'd'];
  const options = { dragged: 'e', position, order: 'abcde'.split(''), targets, shape };
  expect(findNearestBlock(options)).toBe(nearest);
});
