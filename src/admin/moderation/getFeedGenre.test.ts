import { getFeedGenre } from './getFeedGenre';

test.each([
  [null, null],
  ['profile/ana/all', null],
  ['feed/popular/fashion,beauty', 'fashion'],
  ['feed/popular', 'global-feed'],
])('works in %s stand in the feed of %s', (collectionId, genre) => {
  expect(getFeedGenre(collectionId)).toBe(genre);
});
