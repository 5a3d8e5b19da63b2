import { fireEvent, screen, waitFor, within } from '@testing-library/react';

import { renderInScreen } from '../../../test/renderInScreen';
import { DateSelect } from './DateSelect';
import { FilterPill, type FilterPillProps } from './FilterPill';
import { Form } from './Form';
import { Select } from './Select';
import { SelectOptionList } from './SelectModal';
import { SubmitButton } from './SubmitButton';

const getSelect = (name: string) => screen.getByRole('combobox', { name });

async function choose(select: string, option: string, role = 'combobox') {
  fireEvent.click(screen.getByRole(role, { name: select }));
  fireEvent.click(within(await screen.findByRole('radio', { name: option })).getByText(option));
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
}

const units = [
  { value: 1, label: 'One' },
  { value: 3, label: 'Three' },
  { value: '', label: 'Any' },
];

test.each([
  { defaultValue: '3', shown: 'Three', marked: 'Three' },
  { defaultValue: null, shown: 'Any', marked: 'One' },
  { defaultValue: 7, shown: 'One', marked: undefined },
  { defaultValue: undefined, shown: 'One', marked: 'One' },
])('a select that starts at $defaultValue shows $shown', ({ defaultValue, shown, marked }) => {
  renderInScreen(<Select accessibilityLabel="Unit" defaultValue={defaultValue} options={units} />);
  expect(getSelect('Unit').textContent).toBe(shown);

  fireEvent.click(getSelect('Unit'));
  expect(screen.queryByRole('radio', { checked: true })?.textContent).toBe(marked);
});

test('a choice is shown and sent; an empty one is sent as null', async () => {
  const onSubmit = vi.fn();
  renderInScreen(
    <Form onSubmit={(values) => onSubmit({ ...values })}>
      <Select accessibilityLabel="Unit" name="unit" options={units} />
      <SubmitButton />
    </Form>,
  );
  const submit = () => fireEvent.click(screen.getByRole('button', { name: 'Submit' }));

  submit();
  await choose('Unit', 'Three');
  expect(getSelect('Unit').textContent).toBe('Three');
  submit();
  await choose('Unit', 'Any');
  submit();
  expect(onSubmit.mock.calls).toEqual([[{}], [{ unit: 3 }], [{ unit: null }]]);
});

test('of two columns the first is the longer one', () => {
  const options = ['a', 'b', 'c', 'd', 'e'].map((value) => ({
    value,
    label: value,
    disabled: value === 'd',
  }));
  const onSelect = vi.fn();
  renderInScreen(<SelectOptionList columns={2} onSelect={onSelect} options={options} value="b" />);
  const columns = [...screen.getByRole('radiogroup').children];
  expect(columns.map(({ textContent }) => textContent)).toEqual(['abc', 'de']);

  fireEvent.click(screen.getByRole('radio', { name: 'd' }));
  fireEvent.click(screen.getByRole('radio', { name: 'e' }));
  expect(onSelect.mock.calls).toEqual([[options[4]]]);
});

test.each<{ name: string; pill: FilterPillProps; label: string; active: boolean }>([
  { name: 'a toggle', pill: { value: false, label: 'Paid' }, label: 'Paid', active: false },
  {
    name: 'a forced one',
    pill: { value: null, active: true, children: 'Near' },
    label: 'Near',
    active: true,
  },
  {
    name: 'a choice of nothing',
    pill: {
      value: '',
      options: [
        { value: 'fr', label: 'France' },
        { value: null, label: 'Anywhere' },
      ],
    },
    label: 'Anywhere',
    active: false,
  },
])('the pill of $name reads $label', ({ pill, label, active }) => {
  renderInScreen(<FilterPill {...pill} activeBg="#112233" inactiveBg="#445566" />);
  const view = screen.getByText(label).parentElement!;
  expect(getComputedStyle(view).backgroundColor).toContain(active ? '17, 34, 51' : '68, 85, 102');
});

test('a pill reports the opposite, or what was chosen', async () => {
  const onToggle = vi.fn();
  const onChoose = vi.fn();
  renderInScreen(
    <>
      <FilterPill onChange={onToggle} value={false}>
        Paid
      </FilterPill>
      <FilterPill onChange={onChoose} options={units} value={3} />
    </>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Paid' }));
  await choose('Three', 'One', 'button');
  expect(onToggle).toHaveBeenCalledExactlyOnceWith(true);
  expect(onChoose).toHaveBeenCalledExactlyOnceWith(1);
});

const getShownDate = () =>
  ['Select a month', 'Select a day', 'Select a year'].map((name) => getSelect(name).textContent).join(' ');

test.each([
  { from: '2024-01-31', select: 'Select a month', option: 'February', reported: '2024-02-29' },
  { from: '2023-01-31', select: 'Select a month', option: 'February', reported: '2023-02-28' },
  { from: '2024-02-29', select: 'Select a year', option: '2025', reported: '2025-02-28' },
  { from: '2024-05-06', select: 'Select a day', option: 'None', reported: null },
])('from $from, choosing "$option" gives $reported', async ({ from, select, option, reported }) => {
  const onChange = vi.fn();
  renderInScreen(<DateSelect allowEmpty defaultValue={from} onChange={onChange} startYear={2020} />);
  await choose(select, option);
  expect(onChange).toHaveBeenCalledExactlyOnceWith(reported);
  if (reported === null) expect(getShownDate().trim()).toBe('');
  else
    expect(getShownDate()).toMatch(
      new RegExp(`^\\w+ ${Number(reported.slice(-2))} ${reported.slice(0, 4)}$`),
    );
});

test('a date shows what it holds, also when that comes from outside', () => {
  vi.useFakeTimers({ now: new Date(2024, 2, 5, 12), toFake: ['Date'] });
  const { rerender } = renderInScreen(<DateSelect />);
  expect(getShownDate()).toBe('March 5 2024');
  rerender(<DateSelect value="1999-12-01" />);
  expect(getShownDate()).toBe('December 1 1999');
  rerender(<DateSelect value={new Date(2030, 0, 2).getTime()} />);
  expect(getShownDate()).toBe('January 2 2030');
});
