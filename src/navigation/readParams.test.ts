import { isAsked, readFlag, readNumber, readText, readYesNo } from './readParams';

test.each<[value: unknown, text: string | null, number: number | null, flag: boolean | null, asked: boolean]>(
  [
    [undefined, null, null, null, false],
    [null, null, null, null, false],
    ['', null, null, null, false],
    ['ana', 'ana', null, null, true],
    ['12', '12', 12, null, true],
    ['1', '1', 1, null, true],
    [' ', ' ', null, null, true],
    ['0', '0', 0, null, true],
    [0, '0', 0, null, false],
    [-9.5, '-9.5', -9.5, null, true],
    ['12 cm', '12 cm', null, null, true],
    ['Infinity', 'Infinity', null, null, true],
    [true, null, null, true, true],
    ['true', 'true', null, true, true],
    [false, null, null, false, false],
    ['false', 'false', null, false, false],
    [['a', 'b'], null, null, null, true],
  ],
)('%j reads as text %j, number %j, flag %j; asked for: %j', (value, text, number, flag, asked) => {
  expect([readText(value), readNumber(value), readFlag(value), isAsked(value)]).toEqual([
    text,
    number,
    flag,
    asked,
  ]);
});

test.each([
  [null, null],
  ['', null],
  [0, null],
  [false, false],
  ['false', false],
  ['yes', false],
  ['1', true],
  ['true', true],
])('a filter reads %j as %j', (value, answer) => expect(readYesNo(value)).toBe(answer));
