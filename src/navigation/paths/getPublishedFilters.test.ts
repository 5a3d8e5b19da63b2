/*
 * Feeds route params to the Get Published parser and checks three answers for each row: the
 * filters read, how many are set, and whether the detail page is meant. A row names just the
 * fields that differ from the defaults.
 */
import {
  countGetPublishedFilters,
  defaultGetPublishedFilters,
  parseGetPublishedFilters,
  shouldShowGetPublishedDetail,
} from './getPublishedFilters';

test.each([
  { params: { q: 'elite' }, gives: { level: 'elite' }, isDetail: true },
  { params: { q: 'offPlatform' }, gives: { orgType: 'offPlatform' }, isDetail: true },
  { params: { q: 'beauty', genre: 'fashion' }, gives: { genre: 'beauty' } },
  { params: { q: 'print', medium: 'web' }, gives: { medium: 'print' } },
  { params: { q: 'coats' }, gives: { search: 'coats' } },
  { params: { q: 'coats', search: 'hats' }, gives: { search: 'hats' } },
  { params: { q: '', search: '', genre: 'cats', medium: 'radio' }, gives: {} },
  { params: { sort: 'reach', free: '1' }, gives: { sort: 'socialScore', free: true } },
  { params: { sort: 'newest', free: 'false', proOnly: 'false' }, gives: {} },
  { params: { level: 'elite', orgType: 'notable' }, gives: {} },
])('$params ask for $gives', ({ params, gives, isDetail = false }) => {
  // Every row carries the number 5 as refreshKey: it comes back as the text '5' and must not raise
  // the count.
  const filters = parseGetPublishedFilters({ ...params, refreshKey: 5 });
  expect(filters).toEqual({ ...defaultGetPublishedFilters, refreshKey: '5', ...gives });
  expect(countGetPublishedFilters(filters)).toBe(Object.keys(gives).length);
  expect(shouldShowGetPublishedDetail(filters)).toBe(isDetail);
});
