import { fireEvent, screen } from '@testing-library/react';

import { renderInScreen } from '../../../test/renderInScreen';
import { CheckboxInput } from './CheckboxInput';
import { CheckboxSelect } from './CheckboxSelect';
import { normalizeDate } from './dateText';
import { Input } from './Input';
import { filterNumber, NumberInput } from './NumberInput';
import { RadioSelect } from './RadioSelect';
import { SearchInput } from './SearchInput';
import { SegmentedSelect } from './SegmentedSelect';
import { getTypedSlug, SlugInput } from './SlugInput';
import { SwitchInput } from './SwitchInput';
import { SwitchTogglePlain } from './SwitchToggle';

const options = [
  { value: 'a', label: 'Ada' },
  { value: 'b', label: 'Ben' },
  { value: 'c', label: 'Cid' },
];
const getText = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const isChecked = (role: string, name?: string) =>
  screen.getByRole(role, name === undefined ? {} : { name }).getAttribute('aria-checked') === 'true';

test.each([
  { type: 'email', attributes: { type: 'email', autocapitalize: 'none' } },
  { type: 'number', attributes: { inputmode: 'decimal' } },
  { type: 'password', attributes: { type: 'password' } },
  { type: 'url', attributes: { type: 'url' } },
])('a field for a $type has its keyboard', ({ type, attributes }) => {
  renderInScreen(<Input accessibilityLabel="Field" type={type} />);
  const field = screen.getByLabelText('Field');
  for (const [name, value] of Object.entries(attributes)) expect(field.getAttribute(name)).toBe(value);
});

test('a field with a value shows that, whatever is typed', () => {
  const onChange = vi.fn();
  renderInScreen(<Input accessibilityLabel="Age" defaultValue="7" onChange={onChange} value={null} />);
  fireEvent.change(getText('Age'), { target: { value: '30' } });
  expect(onChange).toHaveBeenCalledExactlyOnceWith('30');
  expect(getText('Age').value).toBe('');
});

test.each([
  ['1a2.5', true, '12.5'],
  ['1..5', true, '1.5'],
  ['1.2.', true, '1.2'],
  ['-1,000.50', true, '1000.50'],
  ['12,50', true, '12.50'],
  ['1,000', true, '1000'],
  ['12.5', false, '12'],
  ['12,50', false, '12'],
  ['.5', false, ''],
])('of "%s" (decimals: %s) a number field keeps "%s"', (text, hasDecimal, number) => {
  expect(filterNumber(text, hasDecimal)).toBe(number);
});

test.each([
  ['12,50', '12.50', '12,50'],
  ['1,000', '1000', '1000'],
  ['9.95', '9.95', '9.95'],
])('"%s" typed key by key is %s', (keys, number, shown) => {
  const onChange = vi.fn();
  renderInScreen(<NumberInput accessibilityLabel="Price" hasDecimal onChange={onChange} />);
  const field = getText('Price');
  for (const key of keys) fireEvent.change(field, { target: { value: field.value + key } });
  expect(onChange).toHaveBeenLastCalledWith(number);
  expect(field.value).toBe(shown);
});

test.each([
  { Field: Input, props: { type: 'number' }, reads: '12.5' },
  { Field: Input, props: { inputMode: 'decimal' as const }, reads: '12.5' },
  { Field: Input, props: { keyboardType: 'phone-pad' as const }, reads: '12.5' },
  { Field: NumberInput, props: { hasDecimal: true }, reads: '12.5' },
  { Field: NumberInput, props: {}, reads: '12' },
  { Field: Input, props: { type: 'text' }, reads: '۱۲٫۵' },
])('a $Field.name with $props reads "$reads" from a Persian keyboard', ({ Field, props, reads }) => {
  const onChange = vi.fn();
  renderInScreen(<Field {...props} accessibilityLabel="Field" onChange={onChange} />);
  fireEvent.change(getText('Field'), { target: { value: '۱۲٫۵' } });
  expect(onChange).toHaveBeenCalledExactlyOnceWith(reads);
});

test('a number field takes a later default, but no empty one', () => {
  const { rerender } = renderInScreen(<NumberInput accessibilityLabel="Price" defaultValue={0} />);
  expect(getText('Price').value).toBe('');
  rerender(<NumberInput accessibilityLabel="Price" defaultValue={12} />);
  expect(getText('Price').value).toBe('12');
  rerender(<NumberInput accessibilityLabel="Price" defaultValue={null} />);
  expect(getText('Price').value).toBe('12');
});

test.each([
  ['Ana Lóme', 'ana-lome'],
  ['ana -', 'ana-'],
  ['ana--', 'ana-'],
  ['-', ''],
])('typing "%s" gives the slug "%s"', (text, slug) => {
  expect(getTypedSlug(text)).toBe(slug);
});

test('a name typed with a space becomes a slug of two words', () => {
  const onChange = vi.fn();
  renderInScreen(<SlugInput onChange={onChange} />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  for (const key of 'Ana L') fireEvent.change(field, { target: { value: field.value + key } });
  expect(field.value).toBe('ana-l');
  expect(onChange.mock.calls.flat()).toEqual(['a', 'an', 'ana', 'ana', 'ana-l']);
});

test('a search field shows how to empty it while it holds text', () => {
  const onChange = vi.fn();
  renderInScreen(<SearchInput defaultValue="silk" onChange={onChange} />);
  const field = screen.getByPlaceholderText<HTMLInputElement>('Search');
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  expect(field.value).toBe('');
  expect(onChange).toHaveBeenCalledExactlyOnceWith('');
  expect(screen.queryByRole('button')).toBeNull();
});

test('checked values keep the order in which they were checked', () => {
  const onChange = vi.fn();
  renderInScreen(<CheckboxSelect defaultValue={['b']} onChange={onChange} options={options} />);
  for (const name of ['Ada', 'Cid', 'Ada']) fireEvent.click(screen.getByRole('checkbox', { name }));
  expect(onChange.mock.calls).toEqual([[['b', 'a']], [['b', 'a', 'c']], [['b', 'c']]]);
  expect(['Ada', 'Ben', 'Cid'].map((name) => isChecked('checkbox', name))).toEqual([false, true, true]);
});

test.each([
  ['no defined value', undefined],
  ['must be an array', 'a' as unknown as string[]],
])('a list of checkboxes fails with "%s"', (message, defaultValue) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderInScreen(<CheckboxSelect defaultValue={defaultValue} options={options} />)).toThrow(
    message,
  );
});

test.each([
  ['its own', { defaultValue: 'a' }, 'Ben'],
  ["the caller's", { value: 'a' }, 'Ada'],
])('a choice shows %s value', (_whose, props, shown) => {
  const onChange = vi.fn();
  renderInScreen(
    <>
      <RadioSelect {...props} onChange={onChange} options={options} />
      <SegmentedSelect {...props} onChange={onChange} options={[{ value: 'a', label: 'A' }]} />
    </>,
  );
  fireEvent.click(screen.getByRole('radio', { name: 'Ben' }));
  fireEvent.click(screen.getByRole('radio', { name: 'Ben' }));
  expect(onChange.mock.calls).toEqual([['b'], ['b']]);
  expect(screen.getAllByRole('radio', { checked: true }).map(({ textContent }) => textContent)).toEqual([
    shown,
    'A',
  ]);
});

test.each([
  { props: { defaultValue: false }, reported: [true, false], shown: false },
  { props: { value: true }, reported: [false, false], shown: true },
  { props: {}, reported: [true, true], shown: false },
])('a switch with $props reports $reported', ({ props, reported, shown }) => {
  const onChange = vi.fn();
  renderInScreen(<SwitchInput {...props} onChange={onChange} />);
  fireEvent.click(screen.getByRole('switch'));
  fireEvent.click(screen.getByRole('switch'));
  expect(onChange.mock.calls.flat()).toEqual(reported);
  expect(isChecked('switch')).toBe(shown);
});

test('a switch between two options starts on the off side when it knows neither', () => {
  const onChange = vi.fn();
  const pair = [
    { value: 'push', label: 'Push' },
    { value: 'email', label: 'Email' },
  ];
  const { rerender } = renderInScreen(<SwitchTogglePlain onChange={onChange} options={pair} value="sms" />);
  fireEvent.click(screen.getByRole('switch'));
  rerender(<SwitchTogglePlain onChange={onChange} options={pair} value="push" />);
  fireEvent.click(screen.getByRole('switch'));
  expect(onChange.mock.calls).toEqual([['push'], ['email']]);
});

test('a checkbox keeps its own state', () => {
  const onChange = vi.fn();
  renderInScreen(
    <CheckboxInput defaultValue onChange={onChange}>
      Include reps
    </CheckboxInput>,
  );
  fireEvent.click(screen.getByRole('checkbox', { name: 'Include reps' }));
  expect(onChange).toHaveBeenCalledExactlyOnceWith(false);
  expect(isChecked('checkbox')).toBe(false);
});

test.each([
  ['2024-3-5', '2024-3-5'],
  [0, null],
  ['', null],
  [new Date(2024, 2, 5), '2024-03-05'],
  [new Date(2024, 2, 5).getTime(), '2024-03-05'],
])('the day of %o is %o', (date, day) => {
  expect(normalizeDate(date)).toBe(day);
});

test('a day of an unknown kind is refused', () => {
  expect(() => normalizeDate({})).toThrow('Unrecognized date format: object');
});
