import { isFarAwayDate } from './NiceDate';

test.each([
  { days: -31, isFar: true },
  { days: -29, isFar: false },
  { days: 180, isFar: false }, // the bound itself is near
  { days: 181, isFar: true },
])('$days days from now is far away: $isFar', ({ days, isFar }) => {
  vi.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
  expect(isFarAwayDate(new Date(Date.now() + days * 86_400_000))).toBe(isFar);
});
