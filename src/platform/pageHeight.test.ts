import { readPageHeight } from './pageHeight';

test.each([
  ['1240', 1240],
  ['1240.5', 1240],
  ['0', null],
  [' 50', null],
  ['{"height":50}', null],
  ['100001', null],
])('a page that says "%s" is %s high', (message, height) => {
  expect(readPageHeight(message)).toBe(height);
});
