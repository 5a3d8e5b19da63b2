import {
  getPublicationTitleFromCategoryTitle,
  getPublicationTypeFromCategoryMedium,
} from './publicationFromCall';

test.each([
  ['Summer Calls | Example Magazine', 'Summer Calls'],
  ['Summer | Big Example Magazine', 'Summer | Big Example Magazine'],
  ['Summer | Example magazine', 'Summer | Example magazine'],
  ['Magazine', 'Magazine'],
])('a call titled %s becomes %s', (callTitle, title) => {
  expect(getPublicationTitleFromCategoryTitle(callTitle)).toBe(title);
});

test.each([
  ['print', 'print'],
  ['digital', 'digital'],
  ['social', 'instagram'],
  ['web', 'website'],
  [null, 'website'],
])('what was called for in %s comes out as %s', (medium, type) => {
  expect(getPublicationTypeFromCategoryMedium(medium)).toBe(type);
});

test('the title of a call may hold any number of blanks', () => {
  const start = performance.now();
  getPublicationTitleFromCategoryTitle(`a${' '.repeat(50_000)}b`);
  expect(performance.now() - start).toBeLessThan(250);
});
