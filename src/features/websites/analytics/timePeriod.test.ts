import { parseTimePeriod } from './timePeriod';

const NOON = Date.UTC(2024, 2, 31, 12);

afterEach(() => void vi.unstubAllEnvs());

test.each([
  { period: 'today', start: '2024-03-31', interval: 'hour' },
  { period: '7d', start: '2024-03-24', interval: 'day' },
  { period: '30d', start: '2024-03-01', interval: 'day' },
  { period: 'whatever', start: '2024-03-01', interval: 'day' },
  { period: 'mtd', start: '2024-03-01', interval: 'day' },
  { period: 'lastMonth', start: '2024-02-01', interval: 'day', end: '2024-03-01' },
  { period: 'ytd', start: '2024-01-01', interval: 'month' },
  { period: '12m', start: '2023-03-01', interval: 'month' },
  { period: 'all', start: '2022-10-01', interval: 'month' },
])('on 31 March, "$period" begins on $start', ({ period, start, interval, end = '2024-04-01' }) => {
  vi.stubEnv('TZ', 'UTC');
  expect(parseTimePeriod(period, NOON)).toEqual({ startDate: start, endDate: end, interval });
});

test.each([
  { zone: 'America/Bogota', now: Date.UTC(2024, 0, 11, 2), period: 'today', start: '2024-01-11' },
  { zone: 'Africa/Johannesburg', now: Date.UTC(2024, 1, 29, 22, 30), period: 'mtd', start: '2024-02-29' },
])('in $zone the days are those of the service', ({ zone, now, period, start }) => {
  vi.stubEnv('TZ', zone);
  expect(parseTimePeriod(period, now).startDate).toBe(start);
});
