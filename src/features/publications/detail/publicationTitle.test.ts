import { breakPublicationTitle } from './publicationTitle';

test.each([
  ['Issue 12 | Summer - Vol 3 (Print)', ['Issue 12', 'Summer', 'Vol 3', '(Print)']],
  ['Black-and-white - Vol 2', ['Black-and-white', 'Vol 2']],
  ['Salt (and light) again', ['Salt (and light) again']],
  ['(Untitled)', ['(Untitled)']],
])('%s', (title, lines) => {
  expect(breakPublicationTitle(title).split('\n')).toEqual(lines);
});

test('a title may hold any number of blanks', () => {
  const start = performance.now();
  breakPublicationTitle(`a${' '.repeat(50_000)}b`);
  expect(performance.now() - start).toBeLessThan(250);
});
