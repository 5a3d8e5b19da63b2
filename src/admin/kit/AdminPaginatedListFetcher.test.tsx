import { act, screen } from '@testing-library/react';

import { renderInApp } from '../../../test/renderInApp';
import { AdminPaginatedListFetcher, getPageRange } from './AdminPaginatedListFetcher';

test.each([
  { params: {}, offset: 0, limit: 50 },
  { params: { page: '3', limit: '20' }, offset: 40, limit: 20 },
  { params: { page: 2, limit: '0' }, offset: 50, limit: 50 },
  { params: { page: 'x', limit: '-5' }, offset: 0, limit: 50 },
])('$params begins at $offset', ({ params, ...range }) => {
  expect(getPageRange(params)).toEqual(range);
});

const rows = (count: number) => Array.from({ length: count }, (_, id) => ({ id, name: `Row ${id}` }));
const settle = () => act(async () => {});

test('another page counts nothing anew, another filter does', async () => {
  const fetchResults = vi.fn(async () => rows(20));
  const fetchTotal = vi.fn(async () => 1000);
  const list = (userParams: object) => (
    <AdminPaginatedListFetcher
      fetchResults={(params) => fetchResults(...([params] as unknown as []))}
      fetchTotal={() => fetchTotal()}
      userParams={{ limit: 20, ...userParams }}
    />
  );
  const { rerender } = renderInApp(list({}));
  await settle();
  rerender(list({ page: '3' }));
  await settle();
  expect(screen.getByText('Showing 41-60 of 1,000 results')).toBeTruthy();
  expect([fetchResults.mock.calls.length, fetchTotal.mock.calls.length]).toEqual([2, 1]);

  rerender(list({ status: 'failed' }));
  await settle();
  expect([fetchResults.mock.calls.length, fetchTotal.mock.calls.length]).toEqual([3, 2]);
});

test('the rows stay in their place until the list has been loaded again', async () => {
  let answer: (found: object[]) => void = () => {};
  const fetchResults = () => new Promise<object[]>((resolve) => (answer = resolve));
  const list = (refreshKey: string) => (
    <AdminPaginatedListFetcher fetchResults={fetchResults} refreshKey={refreshKey} userParams={{}} />
  );
  const { rerender } = renderInApp(list('1'));
  await act(async () => answer(rows(3)));
  rerender(list('2'));
  await settle();
  expect(screen.getByText('Row 2')).toBeTruthy();
  await act(async () => answer(rows(2)));
  expect(screen.queryByText('Row 2')).toBeNull();
});

test('whoever emptied the last page finds the way back to the others', async () => {
  renderInApp(
    <AdminPaginatedListFetcher
      fetchResults={async () => []}
      fetchTotal={async () => 50}
      userParams={{ page: 2 }}
    />,
    { router: {} },
  );
  await settle();
  expect(screen.getByText('No results found')).toBeTruthy();
  expect(screen.getByRole('link', { name: 'Page 1' })).toBeTruthy();
});

test('a list without a total leads nowhere, and shows each value by its kind', async () => {
  const record = { id: 5, name: null, tags: ['a', 'b'], view: undefined };
  renderInApp(<AdminPaginatedListFetcher fetchResults={async () => [record]} userParams={{}} />);
  await settle();
  expect(screen.getByText('Showing 1-1')).toBeTruthy();
  expect(screen.queryAllByRole('link')).toEqual([]);
  expect(
    ['Id', 'Name', '5', 'a', 'b', '[invalid render value]'].every((text) => screen.getByText(text)),
  ).toBe(true);
});
