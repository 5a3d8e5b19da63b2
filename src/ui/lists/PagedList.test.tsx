import { fireEvent, render, screen } from '@testing-library/react';

import { Text } from '@/ui/theme/Text';
import { DarkTheme } from '@/ui/theme/themes';

import { PagedList, type PagedListProps } from './PagedList';

const lost = new Error('No network');
const idle = { loading: false, error: null };

function show(
  req: Partial<PagedListProps<string>['list']['req']>,
  options?: Partial<PagedListProps<string>>,
) {
  const list = { req: { data: null, ...idle, ...req }, fetchMore: vi.fn() };
  render(
    <DarkTheme>
      <PagedList empty="Nobody yet" keyOf={(name) => name} list={list} {...options}>
        {(name) => <Text>{name}</Text>}
      </PagedList>
    </DarkTheme>,
  );
  const seen = {
    rows: screen.queryAllByText(/^(Ana|Bo)$/).length,
    spinner: screen.queryByRole('progressbar') !== null,
    empty: screen.queryByText('Nobody yet') !== null,
    retry: screen.queryByRole('button', { name: 'Retry' }) !== null,
  };
  return { list, seen };
}

const two = ['Ana', 'Bo'];

test.each([
  {
    when: 'nothing is there yet',
    req: { loading: true },
    rows: 0,
    spinner: true,
    empty: false,
    retry: false,
  },
  { when: 'the first page failed', req: { error: lost }, rows: 0, spinner: false, empty: false, retry: true },
  {
    when: 'it is tried again',
    req: { error: lost, loading: true },
    rows: 0,
    spinner: true,
    empty: false,
    retry: false,
  },
  { when: 'there is nobody', req: { data: [] }, rows: 0, spinner: false, empty: true, retry: false },
  {
    when: 'nobody was there last time',
    req: { data: [], loading: true },
    rows: 0,
    spinner: true,
    empty: false,
    retry: false,
  },
  { when: 'a page is there', req: { data: two }, rows: 2, spinner: false, empty: false, retry: false },
  {
    when: 'the next one loads',
    req: { data: two, loading: true },
    rows: 2,
    spinner: true,
    empty: false,
    retry: false,
  },
  {
    when: 'the next one failed',
    req: { data: two, error: lost },
    rows: 2,
    spinner: false,
    empty: false,
    retry: true,
  },
])('when $when', ({ when: _when, req, ...expected }) => {
  expect(show(req).seen).toEqual(expected);
});

test('"Retry" asks for the failed page; a list may hide its rows until then', () => {
  const { list, seen } = show({ data: two, error: lost }, { hidesRowsOnError: true });
  expect(seen).toMatchObject({ rows: 0, retry: true });
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(list.fetchMore).toHaveBeenCalledOnce();
});
