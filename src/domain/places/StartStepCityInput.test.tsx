import { act, fireEvent, screen } from '@testing-library/react';

import type { AutocompleteProps } from '@/ui/controls/Autocomplete';
import { ScrollContext, type ScrollContextValue } from '@/ui/scrolling/ScrollContext';

import { renderInScreen } from '../../../test/renderInScreen';
import { StartStepCityInput } from './StartStepCityInput';

interface City {
  readonly displayName: string;
}
type CityFieldProps = Omit<AutocompleteProps<City>, 'getItems'> & { readonly defaultValue?: City };

// Places are looked up elsewhere; here every text is a place.
vi.mock('./CityAutocomplete', async () => {
  const { Autocomplete } = await import('@/ui/controls/Autocomplete');
  return {
    CityAutocomplete: ({ defaultValue, onChange, ...props }: CityFieldProps) => (
      <Autocomplete
        {...props}
        getItems={async (text) => (text ? [{ displayName: `${text}, France` }] : [])}
        initialItem={defaultValue}
        itemToString={(city) => city?.displayName ?? ''}
        onChange={(city) => onChange(city && { displayName: city.displayName.replace(', France', '') })}
      />
    ),
  };
});

test('a picked city is reported and shown by its own name; clearing it keeps the keyboard', async () => {
  vi.useFakeTimers();
  const scrollTo = vi.fn();
  const scroll = { scrollHandleRef: { current: { scrollTo, scrollToNode: vi.fn() } } };
  const onChange = vi.fn();
  renderInScreen(
    <ScrollContext value={scroll as unknown as ScrollContextValue}>
      <StartStepCityInput onChange={onChange} placeholder="City" />
    </ScrollContext>,
  );
  const getField = () => screen.getByPlaceholderText<HTMLInputElement>('City');
  const passTime = () => act(() => vi.advanceTimersByTimeAsync(100));

  act(() => getField().focus());
  await act(async () => void fireEvent.change(getField(), { target: { value: 'Lyon' } }));
  fireEvent.click(screen.getByRole('menuitem'));
  expect(onChange).toHaveBeenLastCalledWith({ displayName: 'Lyon' });
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 0 });
  await passTime();
  expect(getField().value).toBe('Lyon');

  act(() => getField().focus());
  await passTime();
  act(() => getField().blur());
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Clear' })));
  await passTime();
  expect(onChange).toHaveBeenLastCalledWith(null);
  expect(document.activeElement).toBe(getField());
});

test('a known city counts only while the field says so', () => {
  const known = { displayName: 'Lyon' };
  const onChange = vi.fn();
  renderInScreen(
    <ScrollContext value={{ scrollHandleRef: { current: null } } as unknown as ScrollContextValue}>
      <StartStepCityInput defaultValue={known} onChange={onChange} placeholder="City" />
    </ScrollContext>,
  );
  for (const value of ['Lyo', 'Ly', 'Lyon']) {
    fireEvent.change(screen.getByPlaceholderText('City'), { target: { value } });
  }
  expect(onChange.mock.calls).toEqual([[null], [known]]);
});
