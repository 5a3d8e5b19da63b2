import {
  calcSocialScore,
  formatReachCount,
  getFacebookEngagementLevel,
  getInstagramEngagementLevel,
} from './socialScore';

test.each([
  { social: {}, score: 1 },
  { social: { instagramFollowerCount: 2000, instagramEngagementRate: 0.02 }, score: 2 },
  { social: { instagramFollowerCount: 5000, instagramEngagementRate: 0.02 }, score: 3 },
  { social: { instagramFollowerCount: 10_000, instagramEngagementRate: 0.03 }, score: 4 },
  { social: { instagramFollowerCount: 100_000, instagramEngagementRate: 0.01 }, score: 5 },
])('$social scores $score', ({ social, score }) => {
  expect(calcSocialScore(social)).toBe(score);
});

test.each([
  { count: 0, text: '--' },
  { count: 99, text: '99' },
  { count: 100, text: '0.1k' },
  { count: 999, text: '0.9k' },
  { count: 1999, text: '1k' },
  { count: 1_000_000, text: '1000k' },
])('a reach of $count is $text', ({ count, text }) => {
  expect(formatReachCount(count)).toBe(text);
});

test('engagement is judged by what profiles of that size can expect', () => {
  expect(getInstagramEngagementLevel(500, 0.1)).toBe('Med');
  expect(getInstagramEngagementLevel(500, 0.11)).toBe('High');
  expect(getInstagramEngagementLevel(2000, 0.02)).toBe('Low');
  expect(getInstagramEngagementLevel(100_000, 0.02)).toBe('High');
  expect(getFacebookEngagementLevel(2000, 0.02)).toBe('High');
});
