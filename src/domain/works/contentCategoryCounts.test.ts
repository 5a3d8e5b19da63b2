import { getContentCategoriesWithTrendCount } from './contentCategoryCounts';

test.each([
  { counts: { trendingWorkCount: 7 }, postsPerMonth: 4, followerCount: null },
  { counts: { trendingWorkCount: 62 }, postsPerMonth: 32, followerCount: null }, // 31 and a rounding error
  { counts: { trendingWorkCount: 0, followingCount: 0 }, postsPerMonth: 0, followerCount: null },
  { counts: { followingCount: 12 }, postsPerMonth: null, followerCount: 12 },
])('$counts over 60 days are $postsPerMonth posts a month', ({ counts, ...expected }) => {
  const cats = [{ contentCategory: { slug: 'fine-art' }, ...counts }];
  expect(getContentCategoriesWithTrendCount({ cats, timespanDays: 60 })).toEqual([
    { slug: 'fine-art', label: 'Fine Art', followed: null, ...expected },
  ]);
});
