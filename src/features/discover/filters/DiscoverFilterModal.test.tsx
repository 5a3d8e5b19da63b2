import { act, fireEvent, screen } from '@testing-library/react';

import { fetchCityDetail, fetchCitySuggestions } from '@/domain/places/citySearch';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { DiscoverFilterModal } from './DiscoverFilterModal';
import { BRANDS_AND_AGENCIES, DEFAULT_DISCOVER_FILTERS, type DiscoverFilters } from './discoverFilters';

vi.mock('@/domain/places/citySearch', () => ({ fetchCityDetail: vi.fn(), fetchCitySuggestions: vi.fn() }));

const FILTERS: DiscoverFilters = {
  ...DEFAULT_DISCOVER_FILTERS,
  refreshKey: '7',
  search: 'ana',
  specialtyName: 'Model',
  cityId: 12,
  cityName: 'Paris, France',
  lat: 48.9,
  lon: 2.35,
  country: 'FR',
  nearYou: false,
  genre: 'beauty',
  height: '150-180cm',
  digitalsCount: 0,
  notable: 'true',
  maxDistanceMiles: '25',
};

const NOWHERE = { cityName: null, lat: null, lon: null, country: null, nearYou: null };

beforeEach(() => vi.useFakeTimers());
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

async function openFilters(filters: DiscoverFilters) {
  const onChange = vi.fn<(filters: DiscoverFilters) => void>();
  const onClose = vi.fn();
  const apiClient = new PretendApi()
    .on('GET /v2/specialties/approved', { specialty: [] })
    .on('GET /v2/profiles/ana/submissions-credited-on/top-content-categories', { contentCategory: [] })
    .on('GET /v2/works/content-categories/top', { contentCategoryWithTrendCount: [] });
  renderInApp(<DiscoverFilterModal filters={filters} onChange={onChange} onClose={onClose} />, { apiClient });
  await wait(500);
  return { onChange, onClose };
}

async function submit(change: () => void, filters = FILTERS) {
  const { onChange, onClose } = await openFilters(filters);
  change();
  fireEvent.click(screen.getByText('Search'));
  await wait(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
  return onChange.mock.lastCall?.[0];
}

test('a search that nobody changed is the same one', async () => {
  expect(await submit(() => {})).toEqual(FILTERS);
});

test('who looks for brands and agencies reads so, and goes on looking for them', async () => {
  const filters = { ...FILTERS, specialtyName: BRANDS_AND_AGENCIES };
  const result = await submit(() => {
    expect(screen.getByPlaceholderText('Select member type')).toHaveProperty('value', 'Brands & agencies');
  }, filters);
  expect(result).toEqual(filters);
});

test('a picked city that could not be looked up says why it is missing', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.mocked(fetchCitySuggestions).mockResolvedValue([{ value: 'porto', label: 'Porto, Portugal' }]);
  vi.mocked(fetchCityDetail).mockRejectedValue(new Error('offline'));
  await openFilters(DEFAULT_DISCOVER_FILTERS);
  fireEvent.change(screen.getByPlaceholderText('Search cities'), { target: { value: 'Porto' } });
  await wait(500);
  fireEvent.click(screen.getByRole('menuitem', { name: 'Porto, Portugal' }));
  await wait(500);
  expect(screen.getByText(/city search is not working/)).toBeTruthy();
});

test('what is cleared or chosen changes, and the rest stays', async () => {
  const result = await submit(() => {
    const paris = screen.getByText('Paris, France').parentElement!;
    fireEvent.click(paris.querySelector('[aria-label="Clear"]')!);
    fireEvent.click(screen.getByText('Hazel'));
    fireEvent.click(screen.getByText('Has digitals'));
  });
  expect(result).toEqual({
    ...FILTERS,
    ...NOWHERE,
    eyeColor: 'hazel',
    digitalsCount: 1,
  });
});
