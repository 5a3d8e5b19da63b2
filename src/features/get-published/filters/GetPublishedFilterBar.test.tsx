import { act, fireEvent, screen } from '@testing-library/react';

import { defaultGetPublishedFilters, type GetPublishedFilters } from '@/navigation/paths/getPublishedFilters';

import { renderInApp } from '../../../../test/renderInApp';
import { GetPublishedFilterBar } from './GetPublishedFilterBar';
import { renderGetPublishedFilterString } from './renderGetPublishedFilterString';

const refreshed = { ...defaultGetPublishedFilters, refreshKey: '5' };

async function showBar(filters: Partial<GetPublishedFilters> = {}) {
  const onChange = vi.fn();
  const press = (button: HTMLElement) => act(async () => void fireEvent.click(button));
  await act(async () => {
    renderInApp(
      <GetPublishedFilterBar filters={{ ...refreshed, ...filters }} onChange={onChange} paddingLeft={0} />,
    );
  });
  return { onChange, press: (name: string) => press(screen.getAllByRole('button', { name }).at(-1)!) };
}

test.each<{ press: string; set?: Partial<GetPublishedFilters>; gives: Partial<GetPublishedFilters> }>([
  { press: 'Free to Submit', set: { genre: 'beauty' }, gives: { genre: 'beauty', free: true } },
  { press: 'Closing Soon', set: { sort: 'socialScore' }, gives: { sort: 'closeDate' } },
  { press: 'Closing Soon', set: { sort: 'closeDate' }, gives: { sort: null } },
  { press: 'Clear', set: { free: true, search: 'coats' }, gives: {} },
])('$press, with $set, asks for $gives', async ({ press, set, gives }) => {
  const bar = await showBar(set);
  await bar.press(press);
  expect(bar.onChange).toHaveBeenCalledWith({ ...refreshed, ...gives });
});

test.each([
  { typed: ' hats ', button: 'Search', search: 'hats' },
  { typed: '  ', button: 'Search', search: null },
  { typed: 'hats', button: 'Clear', search: null },
])('"$typed" and $button search for $search', async ({ typed, button, search }) => {
  const { onChange, press } = await showBar({ search: 'coats' });
  await press('coats');
  fireEvent.change(screen.getByPlaceholderText('Search Calls for Work'), { target: { value: typed } });
  await press(button);
  expect(onChange).toHaveBeenCalledWith({ ...refreshed, search });
});

test('the filters in words stand in one order', () => {
  const filters = { ...refreshed, sort: 'closeDate', search: 'hats', genre: 'beauty' } as const;
  expect(renderGetPublishedFilterString(filters)).toBe('Beauty, "hats", Closing Soon');
  expect(renderGetPublishedFilterString(refreshed)).toBe('');
});
