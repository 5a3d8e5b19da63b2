import { isValidProfileSlug } from './profileSlug';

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
