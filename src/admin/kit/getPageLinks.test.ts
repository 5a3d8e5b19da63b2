import { getPageLinks } from './getPageLinks';

test.each([
  { page: 1, of: 3, shows: '1 2 3' },
  { page: 7, of: 12, shows: '1 2 3 4 5 6 7 8 9 10 11 12' },
  { page: 7, of: 13, shows: '1 2 3 4 5 6 7 8 9 10 11 12 13' },
  { page: 1, of: 20, shows: '1 2 3 4 5 6 7 8 9 10 11 12 ... 20' },
  { page: 8, of: 20, shows: '1 2 3 4 5 6 7 8 9 10 11 12 13 ... 20' },
  { page: 11, of: 20, shows: '1 ... 5 6 7 8 9 10 11 12 13 14 15 16 ... 20' },
  { page: 20, of: 20, shows: '1 ... 9 10 11 12 13 14 15 16 17 18 19 20' },
  { page: 1, of: 0, shows: '' },
])('page $page of $of links to $shows', ({ page, of, shows }) => {
  const links = getPageLinks({ current: page - 1, count: of });
  expect(links.map((link) => (link === null ? '...' : link + 1)).join(' ')).toBe(shows);
});
