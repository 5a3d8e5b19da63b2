import {
  addDays,
  formatLocaleDate,
  getLocalDateIsoString,
  getTimezoneName,
  hoursOrDays,
  minusDaysFromNow,
  parseIsoDate,
  timeAgo,
} from './dates';

const DAY = 86_400;
const now = new Date(2024, 2, 10, 12);

beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => void vi.useRealTimers());

test.each([
  { seconds: 59, short: 'Just now', long: 'Just now' },
  { seconds: 90, short: '2m ago', long: '2 minutes ago' },
  { seconds: 3570, short: '60m ago', long: '60 minutes ago' },
  { seconds: 3600, short: '1h ago', long: '1 hour ago' },
  { seconds: 60 * DAY, short: '9w ago', long: '9 weeks ago' },
  { seconds: 800 * DAY, short: '2y ago', long: '2 years ago' },
  { seconds: 0, short: 'Now', long: 'Now' },
  { seconds: -14 * DAY, short: '2w from now', long: '2 weeks from now' },
])('$seconds seconds back is "$short" or "$long"', ({ seconds, short, long }) => {
  const date = now.getTime() - seconds * 1000;
  expect(timeAgo({ date })).toBe(short);
  expect(timeAgo({ date, long: true })).toBe(long);
});

test('the caller may choose the unit and the words of a relative time', () => {
  const date = now.getTime() - 7_200_000;
  expect(timeAgo({ date, forceUnit: 'day' })).toBe('0d ago');
  expect(timeAgo({ date, suffix: '' })).toBe('2h');
  expect(timeAgo({ date: now, nowText: 'new', forceUnit: 'day' })).toBe('new');
  expect(timeAgo({ date: undefined as never })).toBe('');
});

test.each([
  [200, true],
  [100, false],
  [-29, false],
  [-31, true],
])('a date %d days ahead shows its year: %s', (days, showsYear) => {
  const date = addDays(now.getTime(), days);
  expect(formatLocaleDate(date).includes(String(date.getFullYear()))).toBe(showsYear);
});

test.each([
  [0, '', ''],
  [1, '1 hour', '1h'],
  [72, '72 hours', '72h'],
  [73, '3 days', '3d'],
])('%d hours are "%s" or "%s"', (hours, long, short) => {
  expect(hoursOrDays(hours)).toBe(long);
  expect(hoursOrDays(hours, true)).toBe(short);
});

test('a calendar day is written and read in local time', () => {
  expect(getLocalDateIsoString(new Date(2024, 2, 1, 23, 59))).toBe('2024-03-01');
  expect(parseIsoDate('2024-03-01')).toEqual(new Date(2024, 2, 1));
  expect(parseIsoDate('2024-02-30')).toEqual(new Date(2024, 2, 1));
  expect([parseIsoDate('2024-03'), parseIsoDate('soon')]).toEqual([null, null]);
  expect(minusDaysFromNow(10)).toBe(new Date(2024, 1, 29, 12).getTime());
});

test('a date object is moved itself', () => {
  const date = new Date(2024, 0, 31);
  expect(addDays(date, 1)).toBe(date);
  addDays(date, 1);
  expect(date).toEqual(new Date(2024, 1, 2));
});

test('the time zone stands alone', () => {
  expect(getTimezoneName()).toMatch(/^[A-Z][\w+:-]+$/);
});
