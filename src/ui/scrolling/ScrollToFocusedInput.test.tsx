import { getScrollTopForInput } from './ScrollToFocusedInput';

const place = { scrollTop: 200, visibleHeight: 300, inputHeight: 50, offset: 20 };

test.each([
  { name: 'in view stays', inputTop: 300, gives: 200 },
  { name: 'behind the keyboard rises above it', inputTop: 600, gives: 370 },
  { name: 'above the viewport comes down', inputTop: 100, gives: 80 },
  { name: 'at the very top scrolls to the start', inputTop: 5, gives: 0 },
  { name: 'that belongs at the top goes there', inputTop: 300, alignment: 'top' as const, gives: 280 },
  { name: 'taller than the viewport stays while it fills it', inputTop: 100, inputHeight: 900, gives: 200 },
  { name: 'taller than the viewport shows its start first', inputTop: 600, inputHeight: 900, gives: 580 },
])('an input $name', ({ gives, ...input }) => {
  expect(getScrollTopForInput({ ...place, ...input })).toBe(gives);
});
