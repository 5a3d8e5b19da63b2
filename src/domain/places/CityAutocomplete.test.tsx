import { act, fireEvent, screen } from '@testing-library/react';

import { CustomInput, Form } from '@/ui/controls/Form';
import { SubmitButton } from '@/ui/controls/SubmitButton';

import { renderInScreen } from '../../../test/renderInScreen';
import { CityAutocomplete } from './CityAutocomplete';
import { type CityDetail, fetchCityDetail, fetchCitySuggestions } from './citySearch';

vi.mock('./citySearch', () => ({ fetchCityDetail: vi.fn(), fetchCitySuggestions: vi.fn() }));

const ERROR = 'The city search is not working right now. Please try again.';
const lyon = { displayName: 'Lyon, France' } as CityDetail;

const type = (value: string) =>
  act(async () => void fireEvent.change(screen.getByPlaceholderText('City'), { target: { value } }));
const press = (role: string, name: string) =>
  act(async () => void fireEvent.click(screen.getByRole(role, { name })));

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.mocked(fetchCitySuggestions).mockImplementation(async (text) => [
    { value: text, label: `${text}, USA` },
  ]);
});

test('a pick is looked up and handed over; clearing the field takes it back', async () => {
  vi.mocked(fetchCityDetail).mockResolvedValue(lyon);
  const calls: unknown[] = [];
  renderInScreen(
    <CityAutocomplete
      onChange={(city) => calls.push(city)}
      onCleared={() => calls.push('cleared')}
      placeholder="City"
      renderInModal={false}
    />,
  );

  await type('Lyon');
  expect(screen.getByAltText('Powered by Google')).toBeTruthy();
  await press('menuitem', 'Lyon');
  expect(fetchCityDetail).toHaveBeenCalledWith('Lyon');
  await press('button', 'Clear');
  expect(calls).toEqual([lyon, 'cleared', null]);
});

test('a failure shows until the next text, an older one never', async () => {
  let failFirst!: (error: Error) => void;
  vi.mocked(fetchCitySuggestions)
    .mockImplementationOnce(() => new Promise((_, reject) => (failFirst = reject)))
    .mockRejectedValueOnce(new Error('down'));
  const onChange = vi.fn();
  renderInScreen(<CityAutocomplete onChange={onChange} placeholder="City" renderInModal={false} />);

  await type('L');
  await type('Ly');
  expect(screen.getByText(ERROR)).toBeTruthy();
  await type('Lyo');
  await act(async () => failFirst(new Error('late')));
  expect(screen.queryByText(ERROR)).toBeNull();

  vi.mocked(fetchCityDetail).mockRejectedValue(new Error('down'));
  await press('menuitem', 'Lyo');
  expect(screen.getByText(ERROR)).toBeTruthy();
  expect(onChange.mock.calls).toEqual([[undefined]]);
  expect(screen.getByPlaceholderText<HTMLInputElement>('City').value).toBe('Lyo');
});

test('says that there is no such city until the text is another one', async () => {
  vi.mocked(fetchCitySuggestions).mockResolvedValueOnce([]);
  renderInScreen(<CityAutocomplete onChange={() => {}} placeholder="City" renderInModal={false} />);
  await type('Lyno');
  expect(screen.getByText('No results')).toBeTruthy();
  await type('Lyon');
  expect(screen.queryByText('No results')).toBeNull();
});

test('the details of an earlier pick never replace a later one', async () => {
  let findFirst!: (city: CityDetail) => void;
  vi.mocked(fetchCityDetail)
    .mockImplementationOnce(() => new Promise((resolve) => (findFirst = resolve)))
    .mockResolvedValueOnce(lyon);
  const onChange = vi.fn();
  renderInScreen(<CityAutocomplete onChange={onChange} placeholder="City" renderInModal={false} />);

  await type('Nice');
  await press('menuitem', 'Nice');
  await type('Lyon');
  await press('menuitem', 'Lyon');
  await act(async () => findFirst({ displayName: 'Nice, France' } as CityDetail));
  expect(onChange.mock.calls).toEqual([[lyon]]);
});

test('a form that is sent while the picked city is looked up waits for it', async () => {
  let find!: (city: CityDetail) => void;
  vi.mocked(fetchCityDetail).mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  const onSubmit = vi.fn();
  renderInScreen(
    <Form defaultValues={{ city: { displayName: 'Nice, France' } }} onSubmit={onSubmit}>
      <CustomInput name="city">
        {({ onChange }) => <CityAutocomplete onChange={onChange} placeholder="City" renderInModal={false} />}
      </CustomInput>
      <SubmitButton />
    </Form>,
  );

  await type('Lyon');
  await press('menuitem', 'Lyon');
  await press('button', 'Submit');
  expect(onSubmit).not.toHaveBeenCalled();
  await act(async () => find(lyon));
  expect(onSubmit).toHaveBeenCalledExactlyOnceWith({ city: lyon }, { city: lyon });
});
