import { completeMetrics, getMetricLabel } from './metricLabels';

test.each([
  ['referrer', null, 'Direct / unknown'],
  ['referrer', 'https://www.vela.example:8080/issues/3?from=mail#top', 'www.vela.example:8080/issues/3'],
  ['referrer', 'newsletter', 'newsletter'],
  ['page', '/about', 'About'],
  ['page', 'https://ana.example/links?from=bio', 'Links'],
  ['page', '/work/3', '/work/3'],
  ['page', '', 'Unknown'],
  ['country', 'Portugal', 'Portugal'],
  ['mobileScreen', 'true', 'Mobile'],
  ['mobileScreen', 'false', 'Desktop'],
] as const)('a %s of %s reads %s', (metricType, value, label) => {
  expect(getMetricLabel(metricType, value)).toBe(label);
});

test('one kind of screen brings the other one with it, and nobody brings nothing', () => {
  const phones = { value: 'true', count: 4 };
  expect(completeMetrics('mobileScreen', [phones])).toEqual([{ value: 'false', count: 0 }, phones]);
  expect(completeMetrics('mobileScreen', [])).toEqual([]);
  expect(completeMetrics('country', [phones])).toEqual([phones]);
});
