import { parseJobPostListMetadata } from './jobPostListMetadata';

test('the counts of a list are numbers, however they are sent', () => {
  const contractTotalCounts = { 7: '3', 8: 2, 9: 'many', 10: null };
  expect(parseJobPostListMetadata({ contractTotalCounts, contractUnseenCounts: 'none' })).toEqual({
    contractTotalCounts: { 7: 3, 8: 2 },
    contractUnseenCounts: {},
  });
});
