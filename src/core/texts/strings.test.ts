import {
  camelCaseToTitleCase,
  formatCount,
  formatNumber,
  formatPhone,
  formatUrl,
  generateRandomSlug,
  isValidEmail,
  joinWith,
  quoteRegExpPattern,
  slugFrom,
  snakeCaseToSpaceCase,
  snakeCaseToTitleCase,
  titleCase,
  titleCaseToSpaceCase,
  toCamelCase,
  toTitleCase,
  ucFirst,
} from './strings';

test.each([
  [0, '0', '0'],
  [12.34, '12.3', '12'],
  [999, '999', '999'],
  [1999, '1.9k', '1k'],
  [2300, '2.3k', '2k'],
  [12_345, '12.3k', '12k'],
  [999_999, '999k', '999k'],
  [1_250_000, '1.2M', '1M'],
])('%d is shown as %s, in tight places as %s', (count, text, cleanText) => {
  expect(formatCount(count)).toBe(text);
  expect(formatCount(count, { cleaner: true })).toBe(cleanText);
});

test.each([
  [toTitleCase, "SHE'S free / optional", "She's Free / Optional"],
  [titleCase, 'fine art', 'Fine Art'],
  [ucFirst, 'followingNew', 'FollowingNew'],
  [ucFirst, '', ''],
  [camelCaseToTitleCase, 'addedByAdmin', 'Added By Admin'],
  [snakeCaseToTitleCase, 'temporarily_banned', 'Temporarily Banned'],
  [snakeCaseToSpaceCase, 'under_review', 'under review'],
  [titleCaseToSpaceCase, 'ReviewRequired', 'Review Required'],
  [toCamelCase, 'Added by admin', 'addedByAdmin'],
  [toCamelCase, 'addedByAdmin', 'addedByAdmin'],
  [slugFrom, ' Zoë  Müller-Ångström! ', 'zoe-muller-angstrom'],
  [slugFrom, 'Søren Ødegaard', 'soren-odegaard'],
  [slugFrom, '한국 Vogue', '한국-vogue'],
  [slugFrom, '--', ''],
  [formatPhone, '+1 212.555.0123', '+1 (212) 555-0123'],
  [formatPhone, '2125550123', '(212) 555-0123'],
  [formatPhone, ' +44 20  7946 0958', '+44 20 7946 0958'],
])('%o turns %j into %j', (convert, text, expected) => {
  expect(convert(text)).toBe(expected);
  if (convert === slugFrom || convert === formatPhone) expect(convert(expected)).toBe(expected);
});

test('thousands are grouped', () => {
  expect([0, 999, 1000, 1234567, -1234].map(formatNumber)).toEqual([
    '0',
    '999',
    '1,000',
    '1,234,567',
    '-1,234',
  ]);
});

test.each([
  ['ana@vela.example', true],
  ['a.b+c@mail.vela.co.uk', true],
  ['', false],
  ['ana@vela', false],
  ['ana@vela..com', false],
  ['ana b@vela.com', false],
  ['Ana <ana@vela.com>', false],
])('%j is an e-mail address: %s', (text, expected) => {
  expect(isValidEmail(text)).toBe(expected);
});

test('a search text matches itself', () => {
  const text = 'C++ (50% off) [a-z]^$|.\\/';
  expect(new RegExp(`^${quoteRegExpPattern(text)}$`).test(text)).toBe(true);
  expect(new RegExp(`^${quoteRegExpPattern(text)}$`, 'u').test(text)).toBe(true);
});

test('queries and lists of words', () => {
  expect(formatUrl('/s', { text: 'a&b', page: 0, none: null, gone: undefined })).toBe('/s?text=a%26b&page=0');
  expect(formatUrl('/s', { none: null })).toBe('/s');
  expect([[], ['JPG'], ['JPG', 'PNG'], ['JPG', 'PNG', 'TIFF']].map((items) => joinWith(items, 'or'))).toEqual(
    ['', 'JPG', 'JPG or PNG', 'JPG, PNG or TIFF'],
  );
});

test('random slugs are long, plain and different', () => {
  const slugs = new Set(Array.from({ length: 100 }, generateRandomSlug));
  expect(slugs.size).toBe(100);
  for (const slug of slugs) expect(slug).toMatch(/^[a-z\d]{28}$/);
});
