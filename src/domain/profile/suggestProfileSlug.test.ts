import { suggestProfileSlug } from './suggestProfileSlug';

test.each([
  ['Søren Ødegaard', 'soren-odegaard'],
  ['Мария Vogel', 'old'],
  ['Works', 'old'],
])('%s is offered "%s"', (fullName, suggestion) => {
  expect(suggestProfileSlug({ fullName, slug: 'old' })).toBe(suggestion);
});
