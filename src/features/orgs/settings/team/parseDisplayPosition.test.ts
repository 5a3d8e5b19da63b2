import { parseDisplayPosition } from './parseDisplayPosition';

test.each([
  { typed: '2.7', gives: 2 },
  { typed: 3, gives: 3 },
  { typed: '0', gives: null },
  { typed: null, gives: null },
  { typed: 'first', gives: null },
])('$typed is the place $gives', ({ typed, gives }) => {
  expect(parseDisplayPosition(typed)).toBe(gives);
});
