import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import * as screenNavigation from '@/core/screenNavigation';
import type { Session } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { type CityDetail, fetchCityDetail, fetchCitySuggestions } from '@/domain/places/citySearch';
import { useFactUpdates } from '@/domain/profile/accountUpdates';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { DiscoverFilterBar } from './DiscoverFilterBar';
import { DEFAULT_DISCOVER_FILTERS, type DiscoverFilters } from './discoverFilters';

vi.mock('@/domain/places/citySearch', () => ({ fetchCityDetail: vi.fn(), fetchCitySuggestions: vi.fn() }));

const GENRES = 'GET /v2/works/content-categories/top';

/** The bar on a screen that takes over each change, as a route does. */
function openBar(start: Partial<DiscoverFilters>, session?: Session) {
  const onChange = vi.fn();
  function Host() {
    const [filters, setFilters] = useState({ ...DEFAULT_DISCOVER_FILTERS, refreshKey: '7', ...start });
    const change = (changed: DiscoverFilters) => {
      onChange(changed);
      setFilters(changed);
    };
    return <DiscoverFilterBar filters={filters} onChange={change} paddingLeft={10} />;
  }
  const apiClient = new PretendApi().on(GENRES, { contentCategoryWithTrendCount: [] });
  renderInApp(<Host />, { apiClient, ...(session && { session }) });
  return onChange;
}

const press = (words: string) => fireEvent.click(screen.getAllByText(words).at(-1)!);
const withDefaults = (filters: Partial<DiscoverFilters>) => ({
  ...DEFAULT_DISCOVER_FILTERS,
  refreshKey: '7',
  ...filters,
});

beforeEach(() => vi.useFakeTimers());
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('a pill changes its own filter and leaves the others, also those that have no pill', async () => {
  const onChange = openBar({ specialtyName: 'Model', maxDistanceMiles: '25', search: 'ana' });
  press('Gender');
  await wait(500);
  press('Female');
  expect(onChange).toHaveBeenLastCalledWith(
    withDefaults({ specialtyName: 'Model', maxDistanceMiles: '25', search: 'ana', gender: 'female' }),
  );

  press('ana');
  expect(onChange.mock.lastCall![0]).toMatchObject({ search: null, gender: 'female' });

  fireEvent.click(screen.getByLabelText('Clear'));
  expect(onChange).toHaveBeenLastCalledWith(withDefaults({}));
  expect(screen.queryByText('Gender')).toBeNull();
});

test('a city that takes long to look up leaves what was chosen meanwhile', async () => {
  let find!: (city: CityDetail) => void;
  vi.mocked(fetchCitySuggestions).mockResolvedValue([{ value: 'porto', label: 'Porto, Portugal' }]);
  vi.mocked(fetchCityDetail).mockReturnValue(new Promise((resolve) => (find = resolve)));
  const onChange = openBar({ specialtyName: 'Model', search: 'ana' });
  press('City');
  await wait(500);
  fireEvent.click(screen.getByRole('combobox', { name: 'Search all cities' }));
  await wait(500);
  fireEvent.change(screen.getAllByPlaceholderText('Search all cities').at(-1)!, {
    target: { value: 'Porto' },
  });
  await wait(500);
  fireEvent.click(screen.getByRole('menuitem', { name: 'Porto, Portugal' }));
  press('ana');
  find({ displayName: 'Porto, Portugal', country: 'PT', lat: 41.2, lon: -8.6 } as CityDetail);
  await wait(0);
  expect(onChange.mock.lastCall![0]).toMatchObject({ search: null, cityName: 'Porto, Portugal' });
});

test.each([
  { reader: 'who lives there', displayName: 'Porto, Portugal', label: 'Near you' },
  { reader: 'who got the link from there', displayName: 'Paris, France', label: 'Porto, Portugal' },
])('a search near Porto reads $label to somebody $reader', async ({ displayName, label }) => {
  const session = createSession();
  const city = { displayName, lat: 1, lon: 1, country: 'PT' };
  const place = { cityName: 'Porto, Portugal', lat: 1, lon: 1, nearYou: true };
  openBar(place, { ...session, detail: { ...session.detail, city } });
  await wait(0);
  expect(screen.getByText(label)).toBeTruthy();
});

test('a value that only a link can ask for stays, and is offered', async () => {
  openBar({ gender: 'other', digitalsCount: 3, agencyRepresented: 'false' });
  expect(screen.getByText('Has digitals')).toBeTruthy();
  expect(screen.getByText('Not represented')).toBeTruthy();
  press('other');
  await wait(500);
  const options = screen.getAllByRole('radio').map(({ textContent }) => textContent);
  expect(options).toEqual(['Any gender', 'other', 'Male', 'Female', 'Nonbinary']);
});

test('a visitor’s wish for more filters is a change, which leads to the sign-in', async () => {
  const onChange = openBar({}, {} as Session);
  await wait(0);
  press('More Filters...');
  expect(onChange).toHaveBeenCalledWith(withDefaults({ specialtyName: 'Photographer' }));
});

describe('the height', () => {
  const raise = (steps: number) => {
    for (let step = 0; step < steps; step += 1)
      fireEvent.keyDown(screen.getByLabelText('Minimum height'), { key: 'ArrowRight' });
  };

  test('is searched for once the thumbs rest, together with what was chosen meanwhile', async () => {
    const onChange = openBar({ height: '150cm+', search: 'ana' });
    press('150cm+');
    await wait(500);
    raise(3);
    await wait(300);
    raise(2);
    press('ana');
    await wait(400);
    expect(onChange).toHaveBeenCalledTimes(1);
    await wait(200);
    expect(onChange).toHaveBeenCalledTimes(2);
    expect(onChange).toHaveBeenLastCalledWith(withDefaults({ height: '155cm+' }));
  });

  test('keeps its place when the units change', async () => {
    openBar({ height: '150cm+' });
    press('150cm+');
    await wait(500);
    raise(3);
    press('Metric');
    await wait(500);
    press('US');
    await wait(500);
    expect(screen.getByText(`5'0" – 7'0"+`)).toBeTruthy();
  });

  test('without a lower bound has the whole track again when the chooser opens', async () => {
    openBar({ height: '0-170cm', gender: 'female' });
    press('0cm – 170cm');
    await wait(500);
    expect(screen.getByLabelText('Minimum height').getAttribute('aria-valuemin')).toBe('120');
  });

  test('is given up when the chooser closes, which goes with the last filter', async () => {
    const onChange = openBar({ height: '121cm+' });
    press('121cm+');
    await wait(500);
    fireEvent.keyDown(screen.getByLabelText('Minimum height'), { key: 'ArrowLeft' });
    await wait(600);
    expect(screen.getByText('0cm – 220cm+')).toBeTruthy();
    press('121cm+');
    await wait(2000);
    expect(onChange).toHaveBeenCalledExactlyOnceWith(withDefaults({}));
    expect(screen.queryByText('Height')).toBeNull();
  });

  test('pulls nobody back who has just left the screen', async () => {
    let isFocused = true;
    const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
    const useScreenNavigation = vi
      .spyOn(screenNavigation, 'useScreenNavigation')
      .mockReturnValue(navigation as unknown as ReturnType<typeof screenNavigation.useScreenNavigation>);
    onTestFinished(() => useScreenNavigation.mockRestore());
    const onChange = openBar({ height: '150cm+' });
    press('150cm+');
    await wait(500);
    raise(3);
    isFocused = false;
    await wait(600);
    expect(onChange).not.toHaveBeenCalled();
  });
});

test('who has just moved can look around their new city, before their account is read again', async () => {
  const move = 'POST /v2/profiles/ana/update-location';
  const porto = { displayName: 'Porto, Portugal', country: 'PT', lat: 41.157944, lon: -8.629105 };
  function Host() {
    const { updateCity } = useFactUpdates(useLoggedInSession());
    const city = { ...porto, locality: 'Porto', googlePlaceId: 'porto' };
    return (
      <>
        <button onClick={() => void updateCity(city)}>Move</button>
        <DiscoverFilterBar filters={DEFAULT_DISCOVER_FILTERS} onChange={() => {}} paddingLeft={10} />
      </>
    );
  }
  const apiClient = new PretendApi().on(GENRES, { contentCategoryWithTrendCount: [] }).on(move, {});
  renderInApp(<Host />, { apiClient });
  press('Move');
  await wait(500);
  press('City');
  await wait(500);
  expect(screen.getByText('★ Porto, Portugal')).toBeTruthy();
});
