import {
  getApprovedGenreOptions,
  getContentCategoryTitleFromSlug,
  getEmojiForGenre,
  isApprovedGenre,
  shouldGenreHaveCredits,
} from './genres';

test.each([
  ['fashion', true],
  ['teen-and-kids-fashion', true],
  ['Fashion', false],
  ['global-feed', false],
  ['constructor', false],
  [null, false],
])('%s is a genre: %s', (slug, approved) => {
  expect(isApprovedGenre(slug)).toBe(approved);
});

test.each([
  ['for-you', 'For You'],
  ['new', 'New'],
  ['global-feed', 'Global'],
  ['fine-art', 'Fine Art'],
  ['all', 'All'],
  ['golden-hour', 'Golden Hour'],
])('%s is titled %s', (slug, title) => {
  expect(getContentCategoryTitleFromSlug(slug)).toBe(title);
});

test('genres are offered in their own order, in one list', () => {
  const options = getApprovedGenreOptions();
  expect(getApprovedGenreOptions()).toBe(options);
  expect(options.map(({ value }) => value)).toHaveLength(28);
  expect([options[0], options[14], options[27]]).toEqual([
    { value: 'ai', label: 'AI' },
    { value: 'teen-and-kids-fashion', label: 'Teen & Kids Fashion' },
    { value: 'wedding', label: 'Wedding' },
  ]);
  expect(options.filter(({ value }) => shouldGenreHaveCredits(value))).toHaveLength(14);
});

test('a family is one sign, and so is a free tag', () => {
  const count = (slug: string) => [...new Intl.Segmenter().segment(getEmojiForGenre(slug))].length;
  expect(getApprovedGenreOptions().every(({ value }) => count(value) === 1)).toBe(true);
  expect(getEmojiForGenre('golden-hour')).toBe('#\uFE0F\u20E3');
});
