import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';

import { range } from '@/core/lists';
import { OpenParts, OpenPartsContext } from '@/ui/controls/openParts';

import { renderInScreen } from '../../../../test/renderInScreen';
import { ContentCategoryAutocomplete } from './ContentCategoryAutocomplete';

type Props = Partial<ComponentProps<typeof ContentCategoryAutocomplete>>;

const suggest = (slug: string, label: string) => ({ slug, label, postsPerMonth: null });
const genres = [
  suggest('fashion', 'Fashion'),
  suggest('teen-and-kids-fashion', 'Teen & Kids Fashion'),
  suggest('food', 'Food'),
];

function renderBox(props: Props = {}) {
  const onSelectResult = vi.fn();
  function Box() {
    const [open, setOpen] = useState(false);
    return (
      <ContentCategoryAutocomplete
        id="box"
        onChangeOpen={setOpen}
        onSelectResult={onSelectResult}
        open={open}
        suggestions={genres}
        {...props}
      />
    );
  }
  renderInScreen(<Box />);
  return onSelectResult;
}

beforeEach(() => void vi.useFakeTimers());

const getInput = () => screen.getByPlaceholderText<HTMLInputElement>('Enter a genre');
const getRows = () => screen.queryAllByRole('menuitem').map(({ textContent }) => textContent);
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
const type = async (value: string) => {
  fireEvent.change(getInput(), { target: { value } });
  await wait(200);
};

test('the menu opens with the first genres, and follows the text once it rests', async () => {
  const many = range(30).map((index) => suggest(`genre-${index}`, `Genre ${index}`));
  renderBox({ suggestions: [...many, ...genres], excludeSlugs: ['genre-0'] });
  fireEvent.focus(getInput());
  expect(getRows()).toHaveLength(20);
  expect(getRows()[0]).toBe('Genre 1');

  fireEvent.change(getInput(), { target: { value: 'FASH' } });
  await wait(199);
  expect(getRows()).toHaveLength(20);
  await wait(1);
  expect(getRows()).toEqual(['Fashion', 'Teen & Kids Fashion']);
});

test.each([
  { text: 'moody light', props: {}, rows: [], says: 'No results' },
  { text: 'moody light', props: { allowNewCategory: true }, rows: ['Moody Light'] },
  {
    text: 'moody light',
    props: { allowNewCategory: true, excludeSlugs: ['moody-light'] },
    rows: [],
    says: 'No results',
  },
  { text: 'food', props: { allowNewCategory: true }, rows: ['Food'] },
  { text: 'food ', props: {}, rows: ['Food'] },
  { text: 'teen & kids fashion', props: { allowNewCategory: true }, rows: ['Teen & Kids Fashion'] },
  { text: 'foo', props: { allowNewCategory: true }, rows: ['Food', 'Foo'] },
  { text: '!!', props: { allowNewCategory: true }, rows: [], says: 'No results' },
])('"$text" with $props offers $rows', async ({ text, props, rows, says }) => {
  renderBox(props);
  fireEvent.focus(getInput());
  await type(text);
  expect(getRows()).toEqual(rows);
  if (says) screen.getByText(says);
});

test('a choice ends the menu until the next visit; cancelling chooses nothing', async () => {
  const onSelectResult = renderBox();
  fireEvent.focus(getInput());
  await type('foo');
  fireEvent.click(screen.getByRole('menuitem', { name: 'Food' }));
  expect(onSelectResult).toHaveBeenCalledExactlyOnceWith(genres[2]);
  expect(getRows()).toEqual([]);

  fireEvent.blur(getInput());
  await wait(50);
  fireEvent.focus(getInput());
  expect(getRows()).toEqual(['Food']);
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  expect(getInput().value).toBe('');
  expect(getRows()).toEqual([]);
  expect(onSelectResult).toHaveBeenCalledOnce();
});

test.each([false, true])(
  'a genre that is written whole counts without a press, new ones allowed: %s',
  async (allowNewCategory) => {
    const parts = new OpenParts();
    const onSelectResult = vi.fn();
    renderInScreen(
      <OpenPartsContext value={parts}>
        <ContentCategoryAutocomplete
          allowNewCategory={allowNewCategory}
          id="box"
          onChangeOpen={() => {}}
          onSelectResult={onSelectResult}
          open
          suggestions={genres}
        />
      </OpenPartsContext>,
    );
    await type('Teen & kids fashion');
    await act(() => parts.finish(async () => true));
    expect(onSelectResult).toHaveBeenCalledExactlyOnceWith(genres[1]);
  },
);

test('a press that takes its time still reaches its row', async () => {
  const onSelectResult = renderBox();
  fireEvent.focus(getInput());
  fireEvent.mouseDown(screen.getByRole('menuitem', { name: 'Fashion' }));
  fireEvent.blur(getInput());
  await wait(300);
  fireEvent.click(screen.getByRole('menuitem', { name: 'Fashion' }));
  expect(onSelectResult).toHaveBeenCalledExactlyOnceWith(genres[0]);
});
