import { getHours, readTimeframe } from './timeframe';

test.each([
  { hours: 48, text: '48', unit: 'hours' },
  { hours: 72, text: '72', unit: 'hours' },
  { hours: 73, text: '3', unit: 'days' },
  { hours: '336', text: '14', unit: 'days' },
  { hours: undefined, text: '', unit: 'hours' },
])('$hours hours show as "$text" $unit', ({ hours, ...shown }) => {
  expect(readTimeframe(hours)).toEqual(shown);
});

test.each([
  { text: '1.5', unit: 'days', gives: 36 },
  { text: '5', unit: 'hours', gives: 5 },
  { text: '', unit: 'days', gives: NaN },
] as const)('"$text" $unit are $gives hours', ({ gives, ...timeframe }) => {
  expect(getHours(timeframe)).toBe(gives);
});
