import { getEasternDay, getNextDay, parseDateEST } from './easternTime';

test.each([
  ['2024-01-15', '2024-01-15T05:00:00.000Z'],
  ['2024-07-15', '2024-07-15T04:00:00.000Z'],
  ['2024-03-10', '2024-03-10T05:00:00.000Z'], // the clocks go forward later that night
  ['2024-11-03', '2024-11-03T04:00:00.000Z'],
])('%s begins at %s', (day, instant) => {
  expect(new Date(parseDateEST(day)).toISOString()).toBe(instant);
  expect(getEasternDay(parseDateEST(day))).toBe(day);
});

test.each([
  ['2024-01-31', '2024-02-01'],
  ['2024-12-31', '2025-01-01'],
])('after %s comes %s', (day, next) => {
  expect(getNextDay(day)).toBe(next);
});
