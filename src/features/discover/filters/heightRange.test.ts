import { expect, test } from 'vitest';

import {
  convertHeightRange,
  formatHeightRangeLabel,
  formatHeightRangeValue,
  type HeightRange,
  parseHeightRange,
} from './heightRange';

const range = (min: number | null, max: number | null, unit: HeightRange['unit']) => ({ min, max, unit });

test.each([
  { text: '150-180cm', gives: range(150, 180, 'cm'), label: '150cm – 180cm' },
  { text: '60in+', gives: range(60, null, 'in'), label: `5'0"+` },
  { text: '0-70in', gives: range(0, 70, 'in'), label: `0'0" – 5'10"` },
])('"$text" is read, shown as $label and written again', ({ text, gives, label }) => {
  expect(parseHeightRange(text)).toEqual(gives);
  expect(formatHeightRangeLabel(gives)).toBe(label);
  expect(formatHeightRangeValue(gives)).toBe(text);
});

test.each([
  { text: '-70in', gives: range(null, 70, 'in') },
  { text: '60in', gives: range(60, null, 'in') },
  { text: '60-in', gives: null },
  { text: '60-70', gives: null }, // the upper bound's digits stand where the unit belongs
  { text: 'abc+', gives: null },
  { text: '150-99999cm', gives: null },
  { text: `${'9'.repeat(400)}cm+`, gives: null },
])('"$text" from a link', ({ text, gives }) => {
  expect(parseHeightRange(text)).toEqual(gives);
});

test('an open lower bound is written as 0, and no bounds as nothing', () => {
  expect(formatHeightRangeValue(range(null, 70, 'in'))).toBe('0-70in');
  expect(formatHeightRangeValue(range(null, null, 'cm'))).toBeNull();
  expect(formatHeightRangeLabel(range(null, 180, 'cm'))).toBe('0 – 180cm');
});

test('bounds are converted to whole numbers', () => {
  expect(convertHeightRange(range(150, 180, 'cm'), 'in')).toEqual(range(59, 71, 'in'));
  expect(convertHeightRange(range(48, null, 'in'), 'cm')).toEqual(range(122, null, 'cm'));
});
