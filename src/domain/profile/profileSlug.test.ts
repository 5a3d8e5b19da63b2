import { isValidProfileSlug, suggestProfileSlug } from './profileSlug';

test.each([
  ['an', false],
  ['ana', true],
  ['a'.repeat(32), true],
  ['a'.repeat(33), false],
  ['works', false],
  ['Works', true],
  ['robots.txt', false],
  ['constructor', true],
])('"%s" can be a slug: %s', (slug, expected) => {
  expect(isValidProfileSlug(slug)).toBe(expected);
});

test.each([
  ['Søren Ødegaard', 'soren-odegaard'],
  ['Мария Vogel', 'old'],
  ['Works', 'old'],
])('%s is offered "%s"', (fullName, suggestion) => {
  expect(suggestProfileSlug({ fullName, slug: 'old' })).toBe(suggestion);
});
