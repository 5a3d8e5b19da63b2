import { getDownloadName } from './useFileDownloader';

test.each([
  ['https://media.pelgra.com/a/report.pdf?sign=a/b#page', undefined, 'report.pdf'],
  ['https://a.io/x', { filename: '../../etc/call sheet.pdf' }, 'call sheet.pdf'],
  ['https://a.io/x', { filename: '..\\..\\boot.ini' }, 'boot.ini'],
  ['https://a.io/x', { basename: 'work-12', extension: 'jpg' }, 'work-12.jpg'],
  ['https://a.io/x', { filename: '..' }, 'download'],
  ['https://a.io/x', { filename: 'a\u0000\nb.txt' }, 'ab.txt'],
  ['https://a.io/folder/', undefined, 'download'],
])('%s with %j is saved as %s', (url, naming, name) => {
  expect(getDownloadName(url, naming)).toBe(name);
});
