import { parseFileNaming } from './fetchFileNaming';

test.each([
  ['attachment; filename="tear sheet.pdf"; size=12', { basename: 'tear sheet', extension: 'pdf' }],
  ['attachment; filename=report.2026.csv; size=12', { basename: 'report', extension: 'csv' }],
  ['attachment; filename="report"', { filename: 'report' }],
  ['attachment; filename=""', undefined],
  ['inline', undefined],
])('%s names %o', (disposition, naming) => {
  expect(parseFileNaming(disposition)).toEqual(naming);
});
