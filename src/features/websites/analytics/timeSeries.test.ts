import {
  formatShortDate,
  formatTimeSeriesValue,
  getDateReference,
  getDateStep,
  getValueReference,
  getValueTicks,
  type TimeSeries,
} from './timeSeries';

const createSeries = (title: string, ...values: number[]): TimeSeries => ({
  title,
  data: values.map((value, index) => ({ date: `2024-03-0${index + 1}`, value })),
});

test.each([
  [0, '0'],
  [999, '999'],
  [999.6, '1,000'],
  [1000, '1.0k'],
  [1234, '1.2k'],
  [12_300, '12k'],
  [99_950, '100k'],
  [123_400, '123k'],
  [999_999, '999k'],
  [1_000_000, '1.00m'],
  [12_340_000, '12.3m'],
  [1_234_000_000, '1230m'],
])('%d reads %s', (value, text) => {
  expect(formatTimeSeriesValue(value)).toBe(text);
});

test.each([
  { max: 0, ticks: [0, 1, 2, 3, 4] },
  { max: 1, ticks: [0, 1] },
  { max: 2, ticks: [0, 1, 2] },
  { max: 3, ticks: [0, 1, 2, 3] },
  { max: 4, ticks: [0, 1, 2, 3, 4] },
  { max: 37, ticks: [0, 10, 20, 30] },
  { max: 1000, ticks: [0, 200, 400, 600, 800, 1000] },
])('up to $max there are lines at $ticks', ({ max, ticks }) => {
  expect(getValueTicks(max)).toEqual(ticks);
});

test.each([
  { points: 31, mobile: 3, wide: 2 },
  { points: 13, mobile: 1, wide: 1 },
  { points: 3, mobile: 1, wide: 1 },
])('of $points dates, every $mobile. has its label on a phone', ({ points, mobile, wide }) => {
  expect([getDateStep(points, true), getDateStep(points, false)]).toEqual([mobile, wide]);
});

test('the highest series gives the values, the longest one the dates, the first one in doubt', () => {
  const [long, high, same] = [createSeries('a', 1, 2, 3), createSeries('b', 9), createSeries('c', 9, 0, 0)];
  expect(getValueReference([long, high, same])).toBe(high);
  expect(getDateReference([high, long, same])).toBe(long);
  expect([getValueReference([createSeries('d', 0, 0)]), getDateReference([])]).toEqual([null, null]);
  expect(formatShortDate('2024-03-05')).toBe('3/5');
});
