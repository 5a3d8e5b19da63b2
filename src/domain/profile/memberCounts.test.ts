import { getMemberCount } from './memberCounts';

afterEach(() => void vi.useRealTimers());

test.each([
  ['2024-03-01T23:59:00Z', 400_000],
  ['2024-03-02T00:00:00Z', 400_313],
  ['2024-03-02T23:59:00Z', 400_313],
])('at %s there are %d members', (now, count) => {
  vi.useFakeTimers({ now: new Date(now) });
  expect(getMemberCount()).toBe(count);
});
