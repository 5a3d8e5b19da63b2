import { createSubmission } from '../../../../test/submissions';
import { mergeSubmissionPage, mergeSubmissions } from './mergeSubmissions';

/** Rows named by their id, with the day of their latest activity: "3@9". */
const read = (rows: string) =>
  rows
    .split(' ')
    .filter(Boolean)
    .map((row) => {
      const [id, dateLastActivity] = row.split('@').map(Number);
      return createSubmission({ id, dateLastActivity });
    });
const write = (rows: ReturnType<typeof read>) =>
  rows.map(({ id, dateLastActivity }) => `${id}@${dateLastActivity}`).join(' ');

test.each([
  { what: 'the first page', before: '', offset: 0, page: '1@9 2@8', gives: '1@9 2@8' },
  { what: 'the next page', before: '1@9 2@8', offset: 2, page: '3@7 4@6', gives: '1@9 2@8 3@7 4@6' },
  { what: 'an empty list', before: '1@9 2@8', offset: 0, page: '', gives: '' },
  {
    what: 'a row that came up since the last page',
    before: '1@9 2@8',
    offset: 2,
    page: '2@8 3@7',
    gives: '1@9 2@8 3@7',
  },
  {
    what: 'news of a row',
    before: '1@9 2@8 3@7 4@6',
    offset: 0,
    page: '3@12 1@9',
    gives: '3@12 1@9 2@8 4@6',
  },
  {
    what: 'a row that left the list',
    before: '1@9 2@8 3@7 4@6',
    offset: 1,
    page: '3@7 4@6',
    gives: '1@9 3@7 4@6',
  },
  { what: 'a last row that left', before: '1@9 2@8 3@7', offset: 1, page: '2@8', gives: '1@9 2@8' },
])('$what', ({ before, offset, page, gives }) => {
  const pages = { prevData: read(before), nextData: read(page), offset, limit: 2 };
  expect(write(mergeSubmissionPage(pages))).toBe(gives);
});

test('without a limit, rows behind the page stay as they are', () => {
  const pages = { prevData: read('1@9 2@8 3@7'), nextData: read('1@10'), offset: 0 };
  expect(write(mergeSubmissions(pages))).toBe('1@10 2@8 3@7');
});
