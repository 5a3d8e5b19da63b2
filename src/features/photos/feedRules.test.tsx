import { readInterval } from '@/features/feed/screen/IntervalInput';
import { getFeedParams } from '@/features/feed/screen/useFeedParams';

import { getCustomFeedParams, getFeedTitle } from './feedRules';
import { getDefaultFeedParamsForFeedType } from './workFeedParams';

test.each([
  ['popular', ['for-you'], 'For You - Trending'],
  ['latest', ['fashion', 'free-tag'], 'Fashion, Free Tag - New'],
  ['following', [], 'Following'],
  ['constructor', null, 'Feed'],
])('the title of %s %s', (feedType, categorySlugs, title) => {
  expect(getFeedTitle(feedType, categorySlugs)).toBe(title);
});

test('only changed ranking parameters count as custom', () => {
  const defaults = getDefaultFeedParamsForFeedType('popular', []);
  const params = {
    ...defaults,
    decayDays: 5,
    refreshedAt: 9,
    profileSlug: 'ana',
    excludeContentCategorySlugs: [],
  };
  expect(getCustomFeedParams(params, defaults)).toEqual({ decayDays: 5 });
  expect(getCustomFeedParams(null, defaults)).toEqual({});
});

test.each([
  [129_600, { count: 36, unit: 'hours' }],
  [604_800, { count: 7, unit: 'days' }],
  [null, { count: 0, unit: 'days' }],
])('%s seconds open as', (seconds, interval) => {
  expect(readInterval(seconds)).toEqual(interval);
});

test('no link brings sensitive works into the feed of a platform that forbids them', () => {
  const { feedParams, hasCustomParams } = getFeedParams({
    feedType: 'popular',
    categorySlugs: ['glamour'],
    followedGenres: [],
    refreshedAt: null,
    values: { excludeSensitiveContent: 'false' },
    viewerSlug: 'ana',
    isGrouped: false,
  });
  expect([feedParams.excludeSensitiveContent, hasCustomParams]).toEqual([true, false]);
});
